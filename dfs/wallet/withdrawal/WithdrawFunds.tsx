/*
 * Draws the page where a player types an amount and picks a way to be paid out. State and
 * decisions live in useWithdrawFunds; the component turns what the hook returns into a spinner, a
 * retry page or the form. The amount passes through the currency mask in both directions: the hook
 * keeps the bare text, the field shows the masked one. Pressing a method button hands that method
 * to the hook, which runs the checks and opens the next page.
 */
import {AmountInput} from '@dfs/components/AmountInput/AmountInput'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PaymentMethod, WithdrawalMethods} from '@dfs/enums/payments'
import {Landmark} from '@dfs/icons/menu'
import {PayPalIcon, Venmo} from '@dfs/icons/payment'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {COLORS} from '@dfs/styles/colors'
import {FLEX_SPACER} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {currencyInputMask} from '@dfs/wallet/currencyInputMask'
import {applyMask} from '@platform/masks'
import {ScrollView, Text} from '@platform/primitives'
import {View} from 'react-native'
import {MethodButton} from '../MethodButton'
import {walletStyles} from '../styles'
import {MINIMUM_WITHDRAWAL} from './amountCheck'
import {styles} from './styles'
import {useWithdrawFunds} from './useWithdrawFunds'
import type {OfferedMethod} from './withdrawalMethods'

const TEXTS = 'wallet.withdrawals'

/**
 * One element serves both INTERCHECKS and ACH in the table below, so a change here shows on both
 * buttons.
 */
const bank = <Landmark width={scaledWidth(24)} color={COLORS.PRIMARY_TEXT} />
/**
 * Record over OfferedMethod makes the compiler demand an icon, and below a label, as soon as
 * another method can be offered.
 */
const ICONS: Record<OfferedMethod, React.ReactNode> = {
  [WithdrawalMethods.INTERCHECKS]: bank,
  [PaymentMethod.ACH]: bank,
  [WithdrawalMethods.PAYPAL]: <PayPalIcon width={scaledWidth(21)} />,
  [PaymentMethod.VENMO]: <Venmo width={scaledWidth(34)} />,
}
/**
 * These are keys, handed to MethodButton as they are, while the other labels on this page go
 * through i18nService.t first.
 */
const LABELS: Record<OfferedMethod, string> = {
  [WithdrawalMethods.INTERCHECKS]: 'wallet.withdrawals.interchecks.button',
  [PaymentMethod.ACH]: 'wallet.withdrawals.ach.button',
  [WithdrawalMethods.PAYPAL]: 'wallet.withdrawals.paypal.button',
  [PaymentMethod.VENMO]: 'wallet.withdrawals.venmo.button',
}

/** Where a player asks for money out of the wallet. */
export function WithdrawFunds() {
  const i18nService = useI18nService()
  const withdrawal = useWithdrawFunds()
  // The text is in dollars and starts as "0"; withdrawable is in cents, or undefined while the
  // store holds no balance.
  const {text, isBusy, withdrawable} = withdrawal

  // True while the balance, the payment methods or the user is being read. The form is unmounted
  // meanwhile, but a typed amount survives, because it is state of the hook called above this
  // return.
  if (withdrawal.isLoading) {
    return (
      <View style={walletStyles.screen}>
        <LoadingSpinner loading />
      </View>
    )
  }
  // Reached only when the payment methods couldn't be read and no earlier answer is at hand.
  // Retrying reads those again, not the balance.
  if (withdrawal.hasFailed) {
    return (
      <View style={walletStyles.screen}>
        <ListFailure onRetry={withdrawal.retry} />
      </View>
    )
  }
  // With "handled", the first tap on a method button counts even while the keyboard is open; by
  // default that tap would only close the keyboard. The hook then dismisses the keyboard itself.
  return (
    <View style={walletStyles.screen}>
      <ScrollView
        contentContainerStyle={walletStyles.content}
        keyboardShouldPersistTaps="handled"
      >
        <DismissKeyboardView>
          <View style={styles.page}>
            <TextWrapper
              i18nKey={`${TEXTS}.funds`}
              additionalOptions={{amount: withdrawable}}
              style={styles.funds}
              alternateStyle={styles.fundsAmount}
            />
            <View style={styles.amount}>
              <OnboardingInputHeader
                text={i18nService.t('wallet.paymentMethod.amount')}
              />
              <AmountInput
                accessibilityLabel={i18nService.t(
                  'wallet.paymentMethod.amount',
                )}
                value={masked(text).masked}
                style={[
                  walletStyles.amount,
                  withdrawal.isWrong && walletStyles.wrongAmount,
                ]}
                onFocus={withdrawal.beginTyping}
                onBlur={withdrawal.endTyping}
                onChangeText={typed =>
                  withdrawal.changeText(masked(typed).bare)
                }
              />
            </View>
            <View
              style={[
                walletStyles.column,
                !withdrawal.hasSettled && walletStyles.unsettled,
              ]}
            >
              <Text style={walletStyles.label}>
                {i18nService.t('wallet.paymentMethod.selectWithdrawalMethod')}
              </Text>
              {withdrawal.methods.map(method => (
                <MethodButton
                  key={method}
                  text={LABELS[method]}
                  icon={ICONS[method]}
                  disabled={isBusy}
                  onPress={() => withdrawal.press(method)}
                />
              ))}
            </View>
            <View style={FLEX_SPACER} />
            <Text style={styles.footer}>
              {i18nService.t(`${TEXTS}.withdrawalMinimum`, {
                amount: MINIMUM_WITHDRAWAL,
              })}
            </Text>
            <Text style={styles.footer}>
              {i18nService.t(`${TEXTS}.withdrawalCost`)}
              {'\n'}
            </Text>
            <Text style={styles.footer}>{i18nService.t(`${TEXTS}.taxes`)}</Text>
          </View>
        </DismissKeyboardView>
      </ScrollView>
      <LoadingSpinner loading={isBusy} container={walletStyles.busy} />
    </View>
  )
}

/**
 * Gives both forms at once: masked for the field, bare for the hook. The mask is picked anew from
 * each text. Being a const, it exists only once the module has run to here, which is early enough
 * because it is called while rendering.
 */
const masked = (text: string) =>
  applyMask({text, mask: currencyInputMask(text)})

WithdrawFunds.screenName = NAVIGATION_SCREENS.WALLET.WITHDRAWALS
WithdrawFunds.options = pageOptions('wallet.withdrawals.title')
