/*
 * Shows the verification list for a contest's multi-line questions, as a screen with its own name.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {VerificationList} from './VerificationList'

export const MultiLineVerification = ({contestId}: {contestId: string}) => (
  <VerificationList isMultiLine contestId={contestId} />
)

MultiLineVerification.screenName =
  NAVIGATION_SCREENS.ADMIN.MULTILINE_VERIFICATION
