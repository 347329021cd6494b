/*
 * Lets a new player choose between an outside account and e-mail for signing up. Both paths first
 * pass the check of the onboarding state; a provider is then asked through the shared attempt, and
 * its account is written into that state before the user name screen opens. E-mail clears what an
 * earlier provider left and opens the ordinary sign-up. The terms shown below the buttons write to
 * the same state that the check reads.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {CustomBackWithOnPress} from '@app/navigation/headerButtons'
import {sleep} from '@platform/async/timing'
import {eventLogger} from '@platform/eventLogger'
import {useWayBack} from '@platform/navigation'
import {useIsFocused} from '@react-navigation/native'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {useLayoutEffect} from 'react'
import {useValidateInput} from '../form/useValidateInput'
import type {OnboardingScreen} from '../routes'
import {ProviderChoice} from './ProviderChoice'
import type {Provider, ProviderAccount} from './providers'
import {TermsAndPrivacy} from './TermsAndPrivacy'
import {useProviderAttempt} from './useProviderAttempt'

const {customAppEvents, Navigation: routes} = res

/** How long Google's own screen takes to leave. */
const GOOGLE_LEAVES_MS = 500

const events: Record<Provider, string> = {
  google: customAppEvents.signupWithGoogle,
  apple: customAppEvents.signupWithApple,
  facebook: customAppEvents.signupWithFacebook,
}

const labels = {
  email: 'onboarding.signUp.newSignUp.email',
  facebook: 'onboarding.signUp.newSignUp.facebook',
  google: 'onboarding.signUp.newSignUp.google',
  apple: 'onboarding.signUp.apple',
} as const

/** Where a new player picks how to sign in from now on. */
export function SocialSignUp({
  navigation,
}: OnboardingScreen<'OnboardingSocialSignUp'>) {
  useAnalytics(customAppEvents.signupOptionView)
  const {state, upsertField} = useOnboardingContext()
  const {validateSocialSignUp} = useValidateInput()

  // Past the question for the date of birth.
  useLayoutEffect(() => {
    // Jumps to the first screen of the stack instead of the one just before this.
    const headerLeft = () => (
      <CustomBackWithOnPress onPress={() => navigation.popToTop()} />
    )
    navigation.setOptions({headerLeft})
  }, [navigation])
  // This screen stays mounted under the ones it opens, so it gives up its handler when it loses
  // focus; otherwise going back from a later screen would jump to the top too.
  useWayBack(useIsFocused() ? () => navigation.popToTop() : undefined)

  // Nothing is stored until the abort check has passed, so an attempt that was given up leaves the
  // onboarding state as it was.
  const keepAccount = async (account: ProviderAccount, signal: AbortSignal) => {
    // The pause has to come before the abort check, because the attempt can also be aborted during
    // it.
    if (account.type === 'google') await sleep(GOOGLE_LEAVES_MS)
    if (signal.aborted) return
    upsertField('type', account.type)
    upsertField('providerToken', account.providerToken)
    // Apple's token may carry no address, in which case null is stored and the sign-up still goes
    // on.
    upsertField('emailAddress', account.emailAddress ?? null)
    navigation.navigate(routes.OnboardingSignUpUserName)
  }
  const attempt = useProviderAttempt(keepAccount)

  const signUpWith = (chosen: Provider) => {
    // Google's event alone is only for players who have accepted the terms.
    if (chosen !== 'google') eventLogger.event(events[chosen])
    // Stops before the provider is asked, so a player who fails the check never sees its screen.
    // The events for Apple and Facebook have been sent by then.
    if (!validateSocialSignUp(state)) return
    if (chosen === 'google') eventLogger.event(events[chosen])
    attempt.tryProvider(chosen)
  }
  const signUpByEmail = () => {
    if (!validateSocialSignUp(state)) return
    // An outside account that was chosen before would open the new one, and no password.
    upsertField('type', undefined)
    // Goes together with the type: the token belongs to the account that was just dropped.
    upsertField('providerToken', undefined)
    navigation.navigate(routes.OnboardingSignUp)
  }

  return (
    <ProviderChoice
      heading="onboarding.signUp.newSignUp.signUpWith"
      labels={labels}
      attempt={attempt}
      onChoose={type => (type === 'email' ? signUpByEmail() : signUpWith(type))}
    >
      <TermsAndPrivacy navigation={navigation} />
    </ProviderChoice>
  )
}
