/*
 * Shows what a withdrawal pays out and how it is split, then has the player confirm it or call it
 * off. Both buttons go through the same useOneAtATime, and each is disabled while either's work is
 * under way. Confirming leads from an offline check to confirmWithdrawal, whose result picks the
 * way on: success and refusal go to the callbacks, and the other ends lead back to a fresh
 * withdraw screen. Cancelling takes that same way back.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {offlineError} from '@dfs/errors/offlineError'
import {tellError} from '@dfs/errors/tellError'
import {pageOptions} from '@dfs/navigation/pageOptions'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {useConfigService, useI18nService} from '@dfs/useCases/useService'
import {useWithdrawal} from '@dfs/useCases/wallet/useWithdrawal'
import {start} from '@platform/async/start'
import {useHasSettled} from '@platform/async/useHasSettled'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {keyboard} from '@platform/keyboard'
import {Navigation, type Options, type ScreenProps} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {useState} from 'react'
import {followMoney} from '../followMoney'
import {walletStyles} from '../styles'
import {callOffWithdrawals} from './callOffWithdrawals'
import {tellUnconfirmed} from './followWithdrawals'
import type {ConfirmationProps} from './nextPage'
import {RefundTable} from './RefundTable'
import {confirmWithdrawal} from './requestWithdrawal'
import {styles} from './styles'

const TEXTS = 'wallet.withdrawals'
const {PROFILE} = NAVIGATION_ROOTS

/** Back to a fresh withdraw screen over the profile. */
async function startAnew(componentId: string): Promise<void> {
  // Whoever was led elsewhere meanwhile stays there.
  if (!Navigation.isOpen(componentId)) return
  // Listed from the bottom of the stack to its top: the withdraw screen lies over the profile
  // home.
  const screens = [
    NAVIGATION_SCREENS.PROFILE.HOME,
    NAVIGATION_SCREENS.WALLET.WITHDRAWALS,
  ]
  // Replacing the profile stack removes this page if it was opened there. If it is still open
  // afterwards, it stands in another stack, which is then taken back to its own root.
  await Navigation.setStackRoot(
    PROFILE,
    screens.map(name => ({id: name, name})),
  )
  // A withdrawal that began elsewhere ends there, and some editions have no profile tab.
  if (Navigation.isOpen(componentId)) await Navigation.popToRoot(componentId)
}

/** The last page of every withdrawal: nothing is paid out before it. */
export function ConfirmWithdrawal({
  componentId,
  withdrawalRequestId,
  totalAmount,
  withdrawalAmount,
  withdrawalMethod,
  refunds,
  onSuccess,
  onError,
}: ScreenProps & ConfirmationProps) {
  const configService = useConfigService()
  const i18nService = useI18nService()
  const {withdrawalConfirm} = useWithdrawal()
  const {isBusy, run} = useOneAtATime()
  // Kept apart from isBusy, which is also true during the offline check and while cancelling. Only
  // this flag switches the button's label to the processing text.
  const [isConfirming, setIsConfirming] = useState(false)
  // It comes where the review was asked for, and again after a refusal, perhaps under a
  // second tap.
  const hasSettled = useHasSettled(isBusy)

  // Returns early for success and for a refusal, since the callbacks take over there. The
  // remaining ends fall through to startAnew.
  const confirm = async () => {
    // Asked before anything is sent, so an offline player gets the error and stays on an unchanged
    // page, free to try again.
    const offline = await offlineError()
    if (offline) return tellError(offline)
    setIsConfirming(true)
    // The amount goes in without its sign: a total of -20 is handed over as 20.
    const end = await confirmWithdrawal(
      {
        withdrawalId: withdrawalRequestId,
        amount: totalAmount.abs().toNumber(),
      },
      () => withdrawalConfirm({withdrawalMethod, withdrawalRequestId}),
      pollingPauses(configService, 'transactions'),
    )
    // isConfirming stays set here, so the button doesn't fall back to its first label while
    // onSuccess runs.
    if (end === 'confirmed') return onSuccess(componentId)
    setIsConfirming(false)
    if (typeof end === 'object') return onError(end.refusal)
    // Nobody can say yet whether the money has left, so the player is told just that, and
    // followMoney goes on looking in the background while the page closes.
    if (end === 'unknown') {
      tellUnconfirmed()
      start(followMoney({isFirstLookOver: true}))
    }
    await startAnew(componentId)
  }

  // Calling off is started without being awaited, so a slow answer doesn't hold the player on this
  // page.
  const cancel = async () => {
    keyboard.dismiss()
    start(callOffWithdrawals())
    await startAnew(componentId)
  }

  // visualDisable leaves out the time of confirming: the button is then blocked but carries the
  // processing label instead of the disabled look. While cancelling it gets that look.
  return (
    <ScrollView
      style={walletStyles.screen}
      contentContainerStyle={[walletStyles.content, styles.confirmation]}
    >
      <TextWrapper
        i18nKey={`${TEXTS}.confirm.amount`}
        additionalOptions={{amount: totalAmount.abs()}}
        style={walletStyles.withdrawing}
        alternateStyle={walletStyles.withdrawnAmount}
      />
      <RefundTable
        {...refunds}
        withdrawalAmount={withdrawalAmount}
        withdrawalMethod={withdrawalMethod}
      />
      <PrimaryButton
        text={{
          i18nKey: isConfirming
            ? `${TEXTS}.transfers.processing`
            : `${TEXTS}.confirm.confirmation`,
        }}
        disabled={isBusy || !hasSettled}
        visualDisable={isBusy && !isConfirming}
        style={walletStyles.button}
        onPress={() => run(confirm)}
      />
      <SecondaryButton
        text={{i18nKey: `${TEXTS}.confirm.cancel`}}
        disabled={isBusy}
        style={walletStyles.button}
        onPress={() => run(cancel)}
      />
      <Text style={styles.notice}>
        {i18nService.t(`${TEXTS}.originalSourceRefundCopy`)}
      </Text>
    </ScrollView>
  )
}

const {topBar, bottomTabs} = pageOptions('wallet.withdrawals.title')

ConfirmWithdrawal.screenName = NAVIGATION_SCREENS.WALLET.WITHDRAWAL_REFUNDS
ConfirmWithdrawal.options = {
  topBar: {...topBar, backButton: {visible: false}},
  bottomTabs,
  // A request is confirmed or cancelled, never left open.
  hardwareBackButton: {popStackOnPress: false, dismissModalOnPress: false},
  popGesture: false,
  modal: {swipeToDismiss: false},
} satisfies Options
