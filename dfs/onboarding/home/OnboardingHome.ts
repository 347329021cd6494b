/*
 * Makes a placeholder from the home screen's name and the sign-up's title key.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {placeholder} from '@dfs/navigation/placeholder'

export const OnboardingHome = placeholder(
  NAVIGATION_SCREENS.ONBOARDING.HOME,
  'onboarding.signUp.topBarText',
)
