/*
 * Collects a new card in an embedded page and hands its token back to the deposit flow. A press on
 * the button starts the verification; its success sets isTokenRequested, which makes
 * PaySafeCardForm ask its page for a token. The answer comes back through finish, which reports it
 * and leaves the screen. No card number passes through this component, only the token and the
 * holder's name.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {DismissKeyboardView} from '@dfs/components/Inputs/DismissKeyboardView'
import {AcceptedCreditCards} from '@dfs/components/PaymentCards/AcceptedCreditCards'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {scaledWidth} from '@dfs/styles/size'
import {useKeyboardHeight} from '@dfs/useCases/screen/useKeyboardHeight'
import {useI18nService} from '@dfs/useCases/useService'
import {useVerification} from '@dfs/useCases/verification/useVerification'
import {start} from '@platform/async/start'
import {keyboard} from '@platform/keyboard'
import {type ScreenProps, useNavigation} from '@platform/navigation'
import {ScrollView, type ScrollViewElement, Text} from '@platform/primitives'
import Decimal from 'decimal.js'
import {useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import type {CardForm, CardToken} from '../deposit/useProviderPages'
import {walletStyles} from '../styles'
import {PaySafeCardForm, type TokenResult} from './PaySafeCardForm'
import {styles} from './styles'

const TEXTS = 'wallet.paymentMethod'

/** Takes a card that the player hasn't used before; the deposit screen charges it. */
export function AddNewCard({
  depositAmount,
  paySafeToken,
  paySafeEnv,
  acceptedPaymentCardTypes,
  handleError,
  checkLocationAndSubmitDeposit,
}: ScreenProps &
  CardForm & {
    /** Called with nothing when the form itself tells what is wrong. */
    handleError: (failure?: {error?: unknown}) => void
    checkLocationAndSubmitDeposit: (card: CardToken) => void
  }) {
  const i18nService = useI18nService()
  const {pop} = useNavigation()
  const keyboardHeight = useKeyboardHeight()
  const scroll = useRef<ScrollViewElement>(null)
  // Follows what the page reports about its fields, so the button stays disabled until the page
  // has called them valid.
  const [isValid, setIsValid] = useState(false)
  const [isProcessing, setIsProcessing] = useState(false)
  // Goes from false to true and is not set back here. PaySafeCardForm asks when it sees that
  // change, so one visit to the screen makes one request.
  const [isTokenRequested, setIsTokenRequested] = useState(false)
  const {verification} = useVerification({
    onSuccess: () => setIsTokenRequested(true),
  })

  // Focusing a field scrolls the form up, so it returns to the top once the keyboard is gone. What
  // keyboard.on returns is handed to React as the cleanup.
  useEffect(
    () =>
      keyboard.on('didHide', () =>
        scroll.current?.scrollTo({y: 0, animated: true}),
      ),
    [],
  )

  // Either outcome leaves the screen: a token goes on to the location check and deposit, anything
  // else to handleError. The form's onError differs, as it reports without leaving, so the failure
  // text in the form can be read.
  const finish = ({token: cardToken, holderName, error}: TokenResult) => {
    if (cardToken) checkLocationAndSubmitDeposit({cardToken, holderName})
    else handleError({error})
    start(pop())
  }

  // For the button's label only. The amount is in hundredths and is rounded to whole units, halves
  // upwards: 2550 becomes 25.5 and then '26', while 2549 becomes '25'.
  const dollars = depositAmount.dividedBy(100).toFixed(0, Decimal.ROUND_HALF_UP)

  return (
    <DismissKeyboardView>
      <ScrollView
        ref={scroll}
        style={walletStyles.screen}
        contentContainerStyle={walletStyles.content}
        keyboardShouldPersistTaps="handled"
        scrollToOverflowEnabled
      >
        <Text accessibilityRole="header" style={styles.heading}>
          {i18nService.t(`${TEXTS}.addCard`)}
        </Text>
        <AcceptedCreditCards
          acceptedCards={acceptedPaymentCardTypes.slice(0, 4)}
          width={scaledWidth(70)}
        />
        <Text style={styles.accepted}>
          {i18nService.t(`${TEXTS}.cardTypes`, {
            acceptedCards: acceptedPaymentCardTypes,
          })}
        </Text>
        <PaySafeCardForm
          paySafeToken={paySafeToken}
          paySafeEnv={paySafeEnv}
          requestCardToken={isTokenRequested}
          onInputValidation={setIsValid}
          onTokenReturn={finish}
          onError={() => handleError()}
          inputFocus={y => {
            // Zero means that the field can already be seen. Other positions get the keyboard's
            // height added, since the keyboard covers that much of the screen.
            if (y === 0) return
            scroll.current?.scrollTo({y: y + keyboardHeight, animated: true})
          }}
        />
        <View style={styles.deposit}>
          <PrimaryButton
            disabled={!isValid}
            text={
              isProcessing
                ? {i18nKey: `${TEXTS}.processing`}
                : {
                    i18nKey: 'wallet.deposit.ccButtonAmount',
                    additionalOptions: {depositAmount: dollars},
                  }
            }
            onPress={() => {
              // Closing the keyboard also scrolls the form to the top, through the didHide
              // listener. The token isn't requested yet at this point; that waits for onSuccess of
              // the verification.
              keyboard.dismiss()
              setIsProcessing(true)
              start(() => verification())
            }}
          />
        </View>
      </ScrollView>
    </DismissKeyboardView>
  )
}

AddNewCard.screenName = NAVIGATION_SCREENS.WALLET.ADD_NEW_CARD
AddNewCard.options = pageOptions('wallet.deposit.title')
