/*
 * Asks the wallet service whether a player can pay an amount, and builds two popups for when they
 * can't. The check only answers; the caller decides whether to show a popup and which one. Both
 * popups lead to the deposit screen through one shared helper, which works out the missing sum
 * from the balance in the store at the moment of the press. Each choice in a popup is also logged
 * for analytics.
 */
import {GAEvents} from '@dfs/enums/analytics'
import type {Amount} from '@dfs/formats/decimals'
import {showPopup} from '@dfs/navigation/messages'
import {goToDeposits} from '@dfs/navigation/openers'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {selectUserBalance} from '@dfs/store/selectors'
import {missingAmount} from '@dfs/wallet/missingAmount'
import {start} from '@platform/async/start'
import type Decimal from 'decimal.js'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useGoogleAnalyticsService, useWalletService} from '../useService'

const REVIEW = 'pickSelection.review.insufficientFunds'
const SPIN_AGAIN = 'wheels.reSpin.insufficientFunds'

/** Asks whether the wallet covers an amount, and tells a player when it doesn't. */
export function useCheckSufficientFunds({
  componentId,
}: {
  /** Of the stack that the deposit screen opens on. */
  componentId?: string
} = {}) {
  const walletService = useWalletService()
  const analytics = useGoogleAnalyticsService()

  // The default user is read at each call, not at render, so it follows whoever is signed in by
  // then. It stands in only for an undefined `userId`.
  const [checkSufficientFunds, isLoading] = useAsyncCallback(
    async ({
      userId = getUserId() ?? '',
      ...asked
    }: {
      userId?: string
      /** In cents. */
      amount: Decimal.Value
      includeBonusFunds: boolean
    }) => {
      const answer = await walletService.checkSufficientFunds({
        userId,
        ...asked,
      })
      return {...answer, error: null}
    },
    [walletService],
  )

  // The logging promise goes to `start` and isn't awaited, so no button waits for analytics.
  const log = useCallback(
    (event: GAEvents) => start(analytics.logEvent(event)),
    [analytics],
  )

  const addFunds = useCallback(
    (entryFee: Amount, onSuccess?: () => unknown) => {
      // Read straight from the store rather than subscribed to: a balance that changed while the
      // popup stood open still counts, and the callback needn't be rebuilt for it.
      const balance = selectUserBalance(store.getState())?.currentBalance
      const customAmountOverride = missingAmount(entryFee, balance)
      // A falsy override or a missing `onSuccess` is left out as a key, not passed as undefined.
      goToDeposits({
        componentId,
        ...(customAmountOverride && {customAmountOverride}),
        ...(onSuccess && {onSuccess}),
      })
      log(GAEvents.INSUFFICIENT_FUNDS_ADD_FUNDS)
    },
    [componentId, log],
  )

  const showInsufficientFundsPopUp = useCallback(
    ({entryFee}: {entryFee?: Amount}) => {
      showPopup({
        title: {i18nKey: `${REVIEW}.title`},
        content: {i18nKey: `${REVIEW}.content`},
        buttons: [
          {
            type: 'secondary',
            text: {i18nKey: `${REVIEW}.cancelButton`},
            onPress: () => log(GAEvents.INSUFFICIENT_FUNDS_CANCEL),
          },
          {
            type: 'primary',
            text: {i18nKey: `${REVIEW}.acceptButton`},
            // No `onSuccess` here, so the deposit screen is opened without one.
            onPress: () => addFunds(entryFee),
          },
        ],
      })
    },
    [addFunds, log],
  )

  const showSpinAgainInsufficientFundsPopUp = useCallback(
    ({
      entryFee,
      editEntryAmount,
      showReSpinDrawer,
    }: {
      entryFee?: Amount
      editEntryAmount: () => unknown
      showReSpinDrawer: () => unknown
    }) => {
      showPopup({
        title: {i18nKey: `${SPIN_AGAIN}.title`},
        content: {i18nKey: `${SPIN_AGAIN}.content`},
        buttons: [
          {
            type: 'secondary',
            text: {i18nKey: `${SPIN_AGAIN}.cancelButton`},
            onPress: () => {
              log(GAEvents.INSUFFICIENT_FUNDS_CANCEL)
              return showReSpinDrawer()
            },
          },
          {
            type: 'primary',
            text: {i18nKey: `${SPIN_AGAIN}.editEntryAmount`},
            onPress: () => {
              log(GAEvents.INSUFFICIENT_FUNDS_EDIT_ENTRY)
              return editEntryAmount()
            },
          },
          {
            type: 'primary',
            text: {i18nKey: `${SPIN_AGAIN}.addMoreFunds`},
            // The drawer returns through `onSuccess`, not at the press as it does on cancelling.
            onPress: () => addFunds(entryFee, () => showReSpinDrawer()),
          },
        ],
      })
    },
    [addFunds, log],
  )

  return {
    isLoading,
    checkSufficientFunds,
    showInsufficientFundsPopUp,
    showSpinAgainInsufficientFundsPopUp,
  }
}
