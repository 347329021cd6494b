/*
 * Shows PayPal's approval page and hands its addresses to `returnAddress` until one of them tells
 * how the approval ended. Then the modal closes and the matching callback runs. Dismissing the
 * header leads to `onCancel` too.
 */
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {start} from '@platform/async/start'
import {Navigation, type ScreenProps} from '@platform/navigation'
import {WebPage} from '@platform/webView'
import {useOutcome} from '@platform/webView/useOutcome'
import {View} from 'react-native'
import {walletStyles} from '../styles'
import {returnAddress} from './returnAddress'

type PayPalProps = ScreenProps & {
  paypalAuthURI: string
  successURL: string
  cancelURL: string
  onSuccess: (approval: {orderId: string}) => void
  /** Also after every other end of this page. */
  onCancel: () => void
  onError: (error: {errorCode: string}) => void
}

/** Where a player approves a deposit. */
export function PayPal({
  componentId,
  onSuccess,
  onCancel,
  onError,
  ...order
}: PayPalProps) {
  const outcome = useOutcome()

  const follow = (address: string) => {
    const approval = returnAddress(address, order)
    // Still under way, so the page goes on.
    if (!approval) return
    // More addresses may follow on the way back; through `outcome` one end is reported, not one
    // for each.
    outcome.end(() =>
      start(async () => {
        // Awaited, so that a callback which opens another screen doesn't do so while this modal is
        // still closing.
        await Navigation.dismissModal(componentId)
        // Has to be tested before `in`, which throws on a text such as 'cancelled'.
        if (approval === 'cancelled') onCancel()
        else if ('orderId' in approval) onSuccess(approval)
        else onError(approval)
      }),
    )
  }

  return (
    <View style={walletStyles.screen}>
      <ModalHeader
        componentId={componentId}
        title={{i18nKey: 'wallet.paymentMethod.paypal.title'}}
        onDismiss={onCancel}
      />
      <WebPage
        source={{uri: order.paypalAuthURI}}
        loading={<LoadingSpinner loading />}
        onAddressChange={follow}
      />
    </View>
  )
}

PayPal.screenName = NAVIGATION_SCREENS.WALLET.PAYPAL
