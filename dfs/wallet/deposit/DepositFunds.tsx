/*
 * Draws the deposit screen from the state and handlers that useDepositFunds returns; apart from a
 * ref to the amount field, nothing is kept here. A spinner stands alone until the hook has a form,
 * and the whole screen follows once it is there. The typed or picked amount goes back through the
 * hook, so the field, the pills and the error messages all read the same value. Its check and the
 * busy flag then decide whether saved cards and other methods can be pressed, and both routes end
 * in deposit.press with a payment method.
 */
import {PillButton} from '@dfs/components/Buttons/PillButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {AcceptedCreditCards} from '@dfs/components/PaymentCards/AcceptedCreditCards'
import {SavedCreditCards} from '@dfs/components/PaymentCards/SavedCreditCards'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PressableIconTypes} from '@dfs/enums/interface'
import {PaymentMethod} from '@dfs/enums/payments'
import {Landmark} from '@dfs/icons/menu'
import {PayPalIcon, Venmo} from '@dfs/icons/payment'
import {iconButton, pageOptions} from '@dfs/navigation/pageOptions'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import type {ScreenProps} from '@platform/navigation'
import {ScrollView, Text, type TextInputElement} from '@platform/primitives'
import {useRef} from 'react'
import {View} from 'react-native'
import {MethodButton} from '../MethodButton'
import {walletStyles} from '../styles'
import {AmountField} from './AmountField'
import {DepositAmountErrorMessages} from './DepositAmountErrorMessages'
import {DepositPromotion} from './DepositPromotion'
import type {OfferedMethod} from './depositMethods'
import {styles} from './styles'
import {type DepositFundsProps, useDepositFunds} from './useDepositFunds'

const {ACH, EXISTING_CARD, NEW_CARD, PAYPAL, VENMO} = PaymentMethod
const TEXTS = 'wallet.paymentMethod'

/**
 * The Record type makes the compiler demand an entry for each offered method, here and in the
 * icons below. EXISTING_CARD has none because saved cards are paid through SavedCreditCards, not
 * through a MethodButton. The values are translation keys and are handed on untranslated.
 */
const LABELS: Record<OfferedMethod, string> = {
  [ACH]: 'wallet.paymentMethod.ach.button',
  [NEW_CARD]: 'wallet.paymentMethod.creditDebitCard',
  [PAYPAL]: 'wallet.paymentMethod.paypal.button',
  [VENMO]: 'wallet.paymentMethod.venmo.button',
}

/** Puts money into the wallet. */
export function DepositFunds(props: ScreenProps & DepositFundsProps) {
  const i18nService = useI18nService()
  const deposit = useDepositFunds(props)
  // Lets the custom amount pill focus the field. Like the other hooks it has to stay above the
  // early return, since React needs the same hooks in the same order on each render.
  const field = useRef<TextInputElement>(null)
  const {form, amount, cards, check, isBusy, hasSettled} = deposit
  // Limits, preset amounts and accepted cards all come from the form, so nothing below this return
  // may run without it.
  if (!form) {
    return (
      <View style={walletStyles.screen}>
        <LoadingSpinner loading container={styles.loading} />
      </View>
    )
  }

  const {limits, defaultAmounts, acceptedCards, additionalCVVInputRequired} =
    form
  // Blocks saved cards and method buttons alike. The retry button looks at isBusy alone, so a
  // wrong amount doesn't keep the player from reloading.
  const isDisabled = isBusy || !check.isValid
  // Built during render because the card icon depends on the form. Of six accepted cards the first
  // four are shown; with three, slice returns all three.
  const icons: Record<OfferedMethod, React.ReactNode> = {
    [ACH]: <Landmark width={scaledWidth(24)} color={COLORS.PRIMARY_TEXT} />,
    [NEW_CARD]: (
      <AcceptedCreditCards acceptedCards={acceptedCards.slice(0, 4)} />
    ),
    [PAYPAL]: <PayPalIcon width={scaledWidth(21)} />,
    [VENMO]: <Venmo width={scaledWidth(34)} />,
  }

  // With "handled", a tap on a button works at once while the keyboard is open, instead of only
  // closing it. The last spinner sits outside the ScrollView, so it doesn't scroll away with the
  // content. The custom pill is selected when no preset equals the amount: with presets 2500 and
  // 5000, an amount of 3000 selects it, and so does any amount when there are no presets.
  return (
    <View style={walletStyles.screen}>
      <ScrollView
        contentContainerStyle={walletStyles.content}
        keyboardShouldPersistTaps="handled"
      >
        <DismissKeyboardView>
          <View style={!hasSettled && walletStyles.unsettled}>
            <DepositPromotion />
            <View style={styles.amount}>
              <Text style={walletStyles.label}>
                {i18nService.t(`${TEXTS}.amount`)}
              </Text>
              <AmountField
                ref={field}
                amount={amount}
                max={limits.max}
                isWrong={!check.isValid}
                onChange={deposit.setAmount}
                onPress={deposit.logKeyboardInput}
              />
              <DepositAmountErrorMessages limits={limits} validation={check} />
              <View style={styles.pills}>
                {defaultAmounts.map(value => (
                  <PillButton
                    key={`deposit:${value}`}
                    title={i18nService.t('wallet.deposit.depositAmount', {
                      amount: value,
                    })}
                    isSelected={amount.equals(value)}
                    style={styles.pill}
                    onPress={() => deposit.pickAmount(value)}
                  />
                ))}
                <PillButton
                  title={i18nService.t('wallet.deposit.customDepositAmount')}
                  isSelected={!defaultAmounts.some(it => amount.equals(it))}
                  style={[styles.pill, styles.widePill]}
                  onPress={() => {
                    // Pressing this pill leaves the amount as it is, so a matching preset stays
                    // selected until the player types something else. The ref is null while the
                    // field isn't mounted, hence the optional call.
                    field.current?.focus()
                    deposit.logCustomAmount()
                  }}
                />
              </View>
            </View>

            {cards.length > 0 && (
              <View style={styles.savedCards}>
                <Text style={[walletStyles.label, styles.indented]}>
                  {i18nService.t(`${TEXTS}.savedPaymentMethod`)}
                </Text>
                <SavedCreditCards
                  cards={cards}
                  selectedCard={deposit.selectedCard}
                  additionalCVVInputRequired={additionalCVVInputRequired}
                  isDepositDisabled={isDisabled}
                  onCardSelect={deposit.toggleCard}
                  onCardDelete={deposit.removeCard}
                  onAddCVV={deposit.addSecurityCode}
                  handleDepositButtonPress={() => deposit.press(EXISTING_CARD)}
                />
              </View>
            )}

            {deposit.methods.length > 0 && (
              <View style={walletStyles.column}>
                <Text style={walletStyles.label}>
                  {i18nService.t(`${TEXTS}.selectDepositMethod`)}
                </Text>
                {deposit.methods.map(({method, isFeatured}) => (
                  <MethodButton
                    key={method}
                    text={LABELS[method]}
                    icon={icons[method]}
                    disabled={isDisabled}
                    style={isFeatured && styles.featured}
                    onPress={() => deposit.press(method)}
                  />
                ))}
              </View>
            )}
            {deposit.retry && (
              <SecondaryButton
                text={{i18nKey: 'lobby.tryReload'}}
                disabled={isBusy}
                style={styles.retry}
                onPress={deposit.retry}
              />
            )}
          </View>
        </DismissKeyboardView>
      </ScrollView>
      <LoadingSpinner loading={isBusy} container={walletStyles.busy} />
    </View>
  )
}

DepositFunds.screenName = NAVIGATION_SCREENS.WALLET.DEPOSIT_FUNDS
// Evaluated once when the module loads, so these options can't depend on props or on the state of
// the deposit.
DepositFunds.options = pageOptions(
  'wallet.deposit.title',
  iconButton('contact', PressableIconTypes.CONTACT_SUPPORT, {
    screen: NAVIGATION_SCREENS.HELP_CENTER.CONTACT_SUPPORT,
  }),
)
