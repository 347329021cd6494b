import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {pageOptions} from '@dfs/navigation/pageOptions'

/** Where a sign-up by e-mail goes on. */
export const usernamePage = {
  name: NAVIGATION_SCREENS.ONBOARDING.USERNAME,
  options: pageOptions('onboarding.signUp.username.topBarTitle'),
}
