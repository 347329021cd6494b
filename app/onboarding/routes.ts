import type {StackScreenProps} from '@react-navigation/stack'
import type {StyleProp, ViewStyle} from 'react-native'

/** What each screen for signed-out players is opened with. */
export type OnboardingRoutes = {
  Onboarding: undefined
  Login: undefined
  OnboardingForgotPassword: {signInEmail?: string} | undefined
  OnboardingSignUp: undefined
  OnboardingSocialSignUp: undefined
  OnboardingSocialLogin: undefined
  OnboardingSignUpUserName: undefined
  ResetPassword: {emailAddress: string; code: string} | undefined
  WebViewScreen: {uri: string; style?: StyleProp<ViewStyle>}
  OnboardingAgeValidation: undefined
}

export type OnboardingScreen<Route extends keyof OnboardingRoutes> =
  StackScreenProps<OnboardingRoutes, Route>
