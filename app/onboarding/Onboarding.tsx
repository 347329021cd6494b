import {res} from '@app/constants/res'
import {CustomBackWithOnPress} from '@app/navigation/headerButtons'
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'
import {WebViewScreen} from '@app/ui/WebViewScreen'
import {isBrowser} from '@platform/device/os'
import {googleSignIn} from '@platform/googleSignIn'
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack'
import {OnboardingProvider} from '@services/onboarding/OnboardingProvider'
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {SignUpUserName} from './account/SignUpUserName'
import {Default} from './Default'
import {AgeValidation} from './form/AgeValidation'
import {ForgotPassword} from './form/ForgotPassword'
import {ResetPassword} from './form/ResetPassword'
import {SignIn} from './form/SignIn'
import {SignUp} from './form/SignUp'
import type {OnboardingRoutes} from './routes'
import {AttemptsProvider, useAttempts} from './session/attempts'
import {SocialLogin} from './social/SocialLogin'
import {SocialSignUp} from './social/SocialSignUp'

const {Navigation} = res
const webClientId = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID
const {Navigator, Screen} = createStackNavigator<OnboardingRoutes>()

const screenOptions = ({
  navigation,
}: {
  navigation: {goBack: () => void}
}): StackNavigationOptions => ({
  // A browser shows the next screen without any transition.
  ...(!isBrowser && TransitionPresets.ModalSlideFromBottomIOS),
  gestureEnabled: false,
  headerTransparent: true,
  headerShadowVisible: false,
  headerTitle: () => null,
  headerTintColor: Palette.onboarding.backButton,
  headerLeft: () => (
    <CustomBackWithOnPress onPress={() => navigation.goBack()} />
  ),
})

/** What a signed-out player sees. All its screens fill one form. */
export function Onboarding() {
  useEffect(() => googleSignIn.configure({webClientId}), [])
  const attempts = useAttempts()

  return (
    <OnboardingProvider>
      <AttemptsProvider value={attempts}>
        <Navigator
          screenOptions={screenOptions}
          // Whoever comes to another screen has left the one before.
          screenListeners={{focus: attempts.end}}
        >
          <Screen
            name={Navigation.Onboarding}
            getComponent={() => Default}
            options={{headerShown: false}}
          />
          <Screen name={Navigation.Login} getComponent={() => SignIn} />
          <Screen
            name={Navigation.OnboardingForgotPassword}
            getComponent={() => ForgotPassword}
          />
          <Screen
            name={Navigation.OnboardingSignUp}
            getComponent={() => SignUp}
          />
          <Screen
            name={Navigation.OnboardingSocialSignUp}
            getComponent={() => SocialSignUp}
          />
          <Screen
            name={Navigation.OnboardingSocialLogin}
            getComponent={() => SocialLogin}
          />
          <Screen
            name={Navigation.OnboardingSignUpUserName}
            getComponent={() => SignUpUserName}
          />
          <Screen
            name={Navigation.ResetPassword}
            getComponent={() => ResetPassword}
          />
          <Screen
            name={Navigation.WebViewScreen}
            getComponent={() => WebViewScreen}
            // The arrow would lie on the page's first words.
            options={{headerTransparent: false, headerStyle: styles.pageHeader}}
          />
          <Screen
            name={Navigation.OnboardingAgeValidation}
            getComponent={() => AgeValidation}
          />
        </Navigator>
      </AttemptsProvider>
    </OnboardingProvider>
  )
}

const styles = StyleSheet.create({
  pageHeader: {backgroundColor: Colors.background},
})
