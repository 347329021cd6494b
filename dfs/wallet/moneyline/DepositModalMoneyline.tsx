/*
 * Shows a payment page from the given HTML and turns the event that ends it into an answer for the
 * opener. Success and failure are reported before the modal is dismissed, and that order matters:
 * onCancel is tied to the closing, and an opener that keeps the first answer would otherwise take
 * a paid deposit for a cancelled one. Without any HTML only the header appears, so the page can
 * still be left.
 */
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {MoneylineStatus} from '@dfs/enums/payments'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {useOutcome} from '@platform/webView/useOutcome'
import {View} from 'react-native'
import type {MoneylineMethod} from '../moneylinePage'
import {walletStyles} from '../styles'
import {MoneylinePage} from './MoneylinePage'
import type {MoneylineEvent} from './messages'

/** The page shows its own success for so long. */
const SUCCESS_MS = 250

/** Where a player pays by bank or Venmo. */
export function DepositModalMoneyline({
  componentId,
  method,
  html,
  onSuccess,
  onError,
  onCancel,
}: ScreenProps & {
  method: MoneylineMethod
  html: string
  /** Without an identifier nobody can tell what became of the payment. */
  onSuccess: (paymentIdentifier?: string) => void
  onError: () => void
  /** However this page was closed. */
  onCancel: () => void
}) {
  const outcome = useOutcome()
  const close = () => start(Navigation.dismissModal(componentId))

  // A status other than COMPLETE or ERROR reports nothing itself and just closes the page, which
  // leaves onCancel to answer.
  const end = ({status, paymentIdentifier}: MoneylineEvent) => {
    if (status === MoneylineStatus.COMPLETE) {
      onSuccess(paymentIdentifier)
      setTimeout(close, SUCCESS_MS)
      return
    }
    if (status === MoneylineStatus.ERROR) onError()
    close()
  }

  return (
    <View style={walletStyles.screen}>
      <ModalHeader
        componentId={componentId}
        title={{i18nKey: `wallet.paymentMethod.${method}.title`}}
        onDismiss={onCancel}
      />
      {!!html && (
        <MoneylinePage
          html={html}
          onEvent={event => outcome.end(() => end(event))}
        />
      )}
    </View>
  )
}

DepositModalMoneyline.screenName =
  NAVIGATION_SCREENS.WALLET.DEPOSIT_MODAL_MONEYLINE
