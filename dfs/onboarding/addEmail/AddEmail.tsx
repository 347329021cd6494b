/*
 * Lets a player add an e-mail address to a phone sign-up or skip it, and opens the account either
 * way. The component only draws; useAddEmail holds the flow. Submitting first checks whether the
 * address is taken, then either offers a log-in or signs up, while skipping signs up at once
 * without the address. The address and phone code live in the registration slice, which the flow
 * reads afresh after each wait.
 */
import {isCodeRefused} from '@dfs/account/isCodeRefused'
import {validateEmail} from '@dfs/account/validators'
import {SubmitButton} from '@dfs/components/Buttons/SubmitButton'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {TitleHeader} from '@dfs/components/Hero/TitleHeader'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {AuthenticationMethods} from '@dfs/enums/users'
import {tellError} from '@dfs/errors/tellError'
import {goToLogIn} from '@dfs/navigation/goToLogIn'
import {showPopup} from '@dfs/navigation/messages'
import {goToPhoneCode} from '@dfs/navigation/roots'
import {store, useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectRegistrationEmail} from '@dfs/store/selectors'
import {setEmail, setPhoneCode} from '@dfs/store/slices/registration'
import {scaledWidth} from '@dfs/styles/size'
import {earlierDetails} from '@dfs/useCases/account/signUpFields'
import {useCheckEmail} from '@dfs/useCases/account/useCheckEmail'
import {useSignUp} from '@dfs/useCases/account/useSignUp'
import {useI18nService} from '@dfs/useCases/useService'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {StyleSheet, View} from 'react-native'
import {themedStyles} from '../styles'

const TEXTS = 'onboarding.signUp.email'

/** The last step of a sign-up by phone, which needs no address. */
export function AddEmail() {
  const i18nService = useI18nService()
  // One isBusy locks the input, the button and the skip link together, so neither path can start
  // while the other runs.
  const {email, isValid, isBusy, changeEmail, submit, skip} = useAddEmail()
  const label = i18nService.t('onboarding.signUp.emailAddress')

  return (
    <FormPage>
      <TitleHeader
        title={i18nService.t(`${TEXTS}.header`)}
        subtitle={i18nService.t(`${TEXTS}.body`)}
      />
      <View style={themedStyles.form}>
        <View style={themedStyles.labelRow}>
          <OnboardingInputHeader text={label} />
          <OnboardingInputHeader text={i18nService.t(`${TEXTS}.optional`)} />
        </View>
        <View style={themedStyles.field}>
          <OnboardingInput
            accessibilityLabel={label}
            value={email}
            editable={!isBusy}
            autoComplete="email"
            keyboardType="email-address"
            textContentType="emailAddress"
            returnKeyType="go"
            onChangeText={changeEmail}
            onSubmitEditing={submit}
          />
        </View>
        <SubmitButton
          text={{i18nKey: `${TEXTS}.button`}}
          isValid={isValid}
          isBusy={isBusy}
          style={themedStyles.button}
          onPress={submit}
        />
        <PressableOpacity
          disabled={isBusy}
          visualDisable={false}
          hitSlop={8}
          style={styles.skip}
          onPress={skip}
        >
          <Text style={themedStyles.link}>
            {i18nService.t(`${TEXTS}.skipCopy`)}
          </Text>
        </PressableOpacity>
      </View>
    </FormPage>
  )
}

function useAddEmail() {
  const dispatch = useAppDispatch()
  // The fallback keeps the input controlled before an address has been typed.
  const email = useStoreSelector(selectRegistrationEmail) ?? ''
  const {checkEmail} = useCheckEmail()
  const {signUp} = useSignUp()
  // Submit and skip share this one runner, so a double tap or a tap on both doesn't open two
  // sign-ups.
  const {isBusy, run} = useOneAtATime()
  // Whoever goes back to change something wants no account yet.
  const latest = useLatest()
  const isValid = validateEmail(email)

  const openAccount = async (ignoreEmail: boolean) => {
    const result = await latest(signal => signUp({ignoreEmail, signal}))
    // Stops on success as well as when latest brings no result; nothing here navigates onwards
    // after a sign-up.
    if (!result?.error) return
    tellError(result.error)
    // Other errors leave the player on this screen, free to try again. A refused code can't be
    // mended here, so the flow goes back to the code step.
    if (!isCodeRefused(result.error)) return
    // Read before the code is cleared on the next line: a code of six characters must still give
    // codeLength 6, not 0, for the screen that asks for it again.
    const {phoneCode = '', openedAccount} = store.getState().registration
    dispatch(setPhoneCode({phoneCode: ''}))
    goToPhoneCode({
      hasAccount: !!openedAccount?.isCertain,
      codeLength: phoneCode.length,
    })
  }

  // The address is put into the popup's text; nothing is changed until the player picks the log-in
  // button.
  const offerLogIn = () => {
    const texts = 'profile.add.email.existsError'
    showPopup({
      title: {i18nKey: `${texts}.title`},
      content: {i18nKey: `${texts}.content`, additionalOptions: {email}},
      buttons: [
        {type: 'secondary', text: {i18nKey: `${texts}.cancelButtonLabel`}},
        {
          type: 'primary',
          text: {i18nKey: `${texts}.okButtonLabel`},
          onPress: () => goToLogIn(AuthenticationMethods.EMAIL_PASSWORD),
        },
      ],
    })
  }

  const submit = async () => {
    keyboard.dismiss()
    // The check runs through the same latest as the sign-up. Without a result the flow ends
    // silently, with neither a message nor an account.
    const check = await latest(() => checkEmail({email}))
    if (!check) return
    // The account that has the address may be the one that an earlier attempt has opened.
    const earlier = earlierDetails(store.getState().registration)
    // The order matters: a failed check is told and opens nothing. A taken address leads to the
    // log-in offer unless it equals the one in the earlier details, in which case the sign-up goes
    // on. With no earlier details the comparison is unequal, so a taken address brings the offer.
    if (check.error) tellError(check.error)
    else if (check.exists && earlier?.emailAddress !== email) offerLogIn()
    else await openAccount(false)
  }

  return {
    email,
    isValid,
    isBusy,
    // Kept in the store rather than in local state, so unmounting this screen alone doesn't lose
    // the text.
    changeEmail: (text: string) => dispatch(setEmail({email: text})),
    // The keyboard's go key calls this directly, past the button, so validity is tested here too.
    submit: () => isValid && run(submit),
    // Needs no valid address: ignoreEmail is true, so a half-typed one doesn't stand in the way,
    // and the check for an existing account is left out.
    skip: () => run(() => openAccount(true)),
  }
}

AddEmail.screenName = NAVIGATION_SCREENS.ONBOARDING.ADD_EMAIL

const styles = StyleSheet.create({
  skip: {alignSelf: 'center', marginTop: scaledWidth(16)},
})
