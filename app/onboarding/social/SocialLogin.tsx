/*
 * Offers a returning player the outside providers, e-mail and phone, and sends each choice down
 * its own path. A provider's choice is logged and handed to the shared attempt, which passes a
 * usable account on to signIn. E-mail and phone ask no provider here and only lead to other login
 * steps.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {goToLogIn} from '@dfs/navigation/goToLogIn'
import {eventLogger} from '@platform/eventLogger'
import type {OnboardingScreen} from '../routes'
import {useSignIn} from '../session/useSignIn'
import {ProviderChoice} from './ProviderChoice'
import type {Provider} from './providers'
import {useProviderAttempt} from './useProviderAttempt'

const {customAppEvents, Navigation: routes} = res

const events: Record<Provider, string> = {
  google: customAppEvents.loginWithGoogle,
  apple: customAppEvents.loginWithApple,
  facebook: customAppEvents.loginWithFacebook,
}

const labels = {
  email: 'loginButtons.newLogin.email',
  facebook: 'loginButtons.newLogin.facebook',
  google: 'loginButtons.newLogin.google',
  apple: 'loginButtons.apple',
} as const

/** Where a returning player picks how to sign in. */
export function SocialLogin({
  navigation,
}: OnboardingScreen<'OnboardingSocialLogin'>) {
  useAnalytics(customAppEvents.loginOptionView)
  const {signIn} = useSignIn()
  // signIn runs once a provider has answered with an account; after a cancelled sign-in it isn't
  // called.
  const attempt = useProviderAttempt(signIn)

  const logInByEmail = () => {
    navigation.navigate(routes.Login)
    eventLogger.event(customAppEvents.loginWithEmail)
  }
  // The event goes out before the provider is asked, so it counts choices and not completed
  // logins.
  const logInWith = (chosen: Provider) => {
    eventLogger.event(events[chosen])
    attempt.tryProvider(chosen)
  }

  return (
    <ProviderChoice
      heading="loginButtons.newLogin.logInWith"
      labels={labels}
      attempt={attempt}
      onChoose={type => (type === 'email' ? logInByEmail() : logInWith(type))}
      onPhone={() => goToLogIn('phone')}
    />
  )
}
