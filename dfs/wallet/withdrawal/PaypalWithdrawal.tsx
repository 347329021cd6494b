/*
 * Takes the email of a PayPal account, attaches it to an open withdrawal request and leads on to
 * the confirmation page. The email lives in local state and is checked anew at each render, and
 * that check decides whether the review button can be pressed. Reviewing and cancelling share one
 * useOneAtATime, so neither can start while the other is at work. The two callbacks aren't kept
 * for this page alone: onSuccess is merely handed on, while onError also hears of a refused
 * account.
 */
import {validateEmail} from '@dfs/account/validators'
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {useI18nService} from '@dfs/useCases/useService'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {useNavigation} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import type Decimal from 'decimal.js'
import {useState} from 'react'
import {View} from 'react-native'
import {walletStyles} from '../styles'
import {callOffWithdrawals} from './callOffWithdrawals'
import {confirmationPage, type WithdrawalCallbacks} from './nextPage'
import {styles} from './styles'

const TEXTS = 'wallet.withdrawals'

/** Asks for the PayPal account that a withdrawal goes to. */
export function PaypalWithdrawal({
  withdrawalRequestId,
  totalAmount,
  onSuccess,
  onError,
}: WithdrawalCallbacks & {withdrawalRequestId: string; totalAmount: Decimal}) {
  const i18nService = useI18nService()
  const {push, pop} = useNavigation()
  const {withdrawalSetPaypalAccount} = useWithdrawal()
  // Work passed through latest may come back empty, which review takes as a sign to do nothing
  // more.
  const latest = useLatest()
  const {isBusy, run} = useOneAtATime()
  const [email, setEmail] = useState('')
  const isValid = validateEmail(email)

  // An error goes to onError and nothing is popped or pushed here, so the typed email is still in
  // its field for another try. Without an error the answer itself supplies what the confirmation
  // page shows.
  const review = async () => {
    keyboard.dismiss()
    const request = await latest(() =>
      withdrawalSetPaypalAccount({email, withdrawalRequestId}),
    )
    if (!request) return
    if (request.error) onError(request.error)
    else await push(confirmationPage(request, {onSuccess, onError}))
  }

  // The request already exists by the time this page opens, so going back has to call it off as
  // well. That runs on by itself while the page closes.
  const cancel = async () => {
    keyboard.dismiss()
    start(callOffWithdrawals())
    await pop()
  }

  // The field is marked as wrong only once something has been typed, so an untouched form shows no
  // error. The review button is blocked while busy too, but then it keeps its normal look and
  // changes its label. As isBusy covers both actions, that label also shows while cancelling.
  return (
    <ScrollView
      style={walletStyles.screen}
      contentContainerStyle={walletStyles.content}
      keyboardShouldPersistTaps="handled"
    >
      <DismissKeyboardView>
        <View style={styles.payPal}>
          <Text accessibilityRole="header" style={walletStyles.title}>
            {i18nService.t(`${TEXTS}.paypal.header`)}
          </Text>
          <TextWrapper
            i18nKey={`${TEXTS}.paypal.amount`}
            additionalOptions={{amount: totalAmount.abs()}}
            style={walletStyles.withdrawing}
            alternateStyle={walletStyles.withdrawnAmount}
          />
          <View style={styles.email}>
            <OnboardingInputHeader
              text={i18nService.t(`${TEXTS}.paypal.input.header`)}
            />
            <OnboardingInput
              accessibilityLabel={i18nService.t(`${TEXTS}.paypal.input.header`)}
              value={email}
              error={!!email && !isValid}
              keyboardType="email-address"
              textContentType="emailAddress"
              autoComplete="email"
              onChangeText={setEmail}
            />
          </View>
          <PrimaryButton
            text={{
              i18nKey: isBusy
                ? `${TEXTS}.transfers.reviewing`
                : `${TEXTS}.paypal.review`,
            }}
            disabled={!isValid || isBusy}
            visualDisable={!isValid}
            style={walletStyles.button}
            onPress={() => run(review)}
          />
          <SecondaryButton
            text={{i18nKey: `${TEXTS}.paypal.cancel`}}
            disabled={isBusy}
            style={walletStyles.button}
            onPress={() => run(cancel)}
          />
        </View>
      </DismissKeyboardView>
    </ScrollView>
  )
}

PaypalWithdrawal.screenName = NAVIGATION_SCREENS.WALLET.WITHDRAWAL_PAYPAL
PaypalWithdrawal.options = pageOptions('wallet.withdrawals.title')
