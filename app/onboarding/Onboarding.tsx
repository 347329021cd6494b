/*
 * Builds the stack that a signed-out player moves through, from the first screen through log-in,
 * sign-up and password reset. Two providers wrap the navigator, so what the form and the attempts
 * hold outlasts a single screen. When a screen gains focus, `attempts.end` is called, so moving on
 * or back ends what the screen before had begun.
 */
import {res} from '@app/constants/res'
import {CustomBackWithOnPress} from '@app/navigation/headerButtons'
import {screenLayout} from '@app/navigation/screenLayout'
import type {OptionsGiven} from '@app/navigation/screenOptions'
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'
import {WebViewScreen} from '@app/ui/WebViewScreen'
import {googleSignIn} from '@platform/googleSignIn'
import {
  createStackNavigator,
  fromBelow,
  type PageOptions,
} from '@platform/stack'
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

const {Navigation: routes} = res
/**
 * Expo writes `EXPO_PUBLIC_` variables into the bundle while building, so a changed value needs a
 * new build, and nothing secret may go into one.
 */
const webClientId = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID
/**
 * Made once, outside the component: a navigator made during a render would be a new component type
 * each time, and React would mount its screens afresh.
 */
const {Navigator, Screen} = createStackNavigator<OnboardingRoutes>()

/**
 * `fromBelow` is spread first, so the options after it win. A screen's own `options` win over
 * these in turn: the first screen hides the header, the web page makes it opaque.
 */
const screenOptions = ({navigation}: OptionsGiven): PageOptions => ({
  ...fromBelow,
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
  // React runs the effects of children first, so the first screen's own mount effect can't count
  // on this configuration; a later press can.
  useEffect(() => googleSignIn.configure({webClientId}), [])
  const attempts = useAttempts()

  // The stack opens with the screen that is listed first, and `popToTop` leads back to it, so
  // `routes.Onboarding` must stay at the top.
  return (
    <OnboardingProvider>
      <AttemptsProvider value={attempts}>
        <Navigator
          screenLayout={screenLayout}
          screenOptions={screenOptions}
          // Whoever comes to another screen has left the one before.
          screenListeners={{focus: attempts.end}}
        >
          <Screen
            name={routes.Onboarding}
            getComponent={() => Default}
            options={{headerShown: false}}
          />
          <Screen name={routes.Login} getComponent={() => SignIn} />
          <Screen
            name={routes.OnboardingForgotPassword}
            getComponent={() => ForgotPassword}
          />
          <Screen name={routes.OnboardingSignUp} getComponent={() => SignUp} />
          <Screen
            name={routes.OnboardingSocialSignUp}
            getComponent={() => SocialSignUp}
          />
          <Screen
            name={routes.OnboardingSocialLogin}
            getComponent={() => SocialLogin}
          />
          <Screen
            name={routes.OnboardingSignUpUserName}
            getComponent={() => SignUpUserName}
          />
          <Screen
            name={routes.ResetPassword}
            getComponent={() => ResetPassword}
          />
          <Screen
            name={routes.WebViewScreen}
            getComponent={() => WebViewScreen}
            // The arrow would lie on the page's first words.
            options={{headerTransparent: false, headerStyle: styles.pageHeader}}
          />
          <Screen
            name={routes.OnboardingAgeValidation}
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
