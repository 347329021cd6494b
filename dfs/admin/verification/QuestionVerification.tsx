/*
 * Shows the verification list with isMultiLine off, as a screen with its own name.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {VerificationList} from './VerificationList'

export const QuestionVerification = ({contestId}: {contestId: string}) => (
  <VerificationList isMultiLine={false} contestId={contestId} />
)

QuestionVerification.screenName = NAVIGATION_SCREENS.ADMIN.QUESTION_VERIFICATION
