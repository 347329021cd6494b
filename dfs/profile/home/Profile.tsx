/*
 * Chooses between the profile page and the invitation to sign up or log in, leaving the decision
 * to UngatedWrapper; only the page needs the screen's id.
 */
import {UngatedWrapper} from '@dfs/components/SignedInGate/UngatedWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ScreenProps} from '@platform/navigation'
import {NonLoggedInProfile} from './NonLoggedInProfile'
import {ProfilePage} from './ProfilePage'

/** The root of the "More" tab. */
export function Profile({componentId}: ScreenProps) {
  return (
    <UngatedWrapper fallback={<NonLoggedInProfile />}>
      <ProfilePage componentId={componentId} />
    </UngatedWrapper>
  )
}

Profile.screenName = NAVIGATION_SCREENS.PROFILE.HOME
