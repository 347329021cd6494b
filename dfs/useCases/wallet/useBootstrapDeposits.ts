import type {WalletCard} from '@dfs/services/clientBackend/documents/wallet'
import {getUserId} from '@dfs/services/signedInUser'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

/** In cents, where the server names none: it decides then, and fields take whole dollars. */
const OPEN_LIMITS = {min: 100, max: Number.MAX_SAFE_INTEGER}

/** Without its digits or its date nobody can tell a card or use it. */
const usable = (cards: readonly WalletCard[] = []) =>
  cards.filter(card => card?.lastDigits && card.cardExpiry)

/** What the deposit screen needs to begin. One part that is missing closes only its own. */
export function useBootstrapDeposits() {
  const clientBackendService = useClientBackendService()

  const [bootstrapDeposits, isLoading] = useAsyncCallback(async () => {
    const userId = getUserId() ?? ''
    const {depositConfig, paysafeConfig, userDepositRestrictions, walletCards} =
      await clientBackendService.getDepositDataForUser({userId})
    const {min, max} = depositConfig?.depositLimit ?? {}
    return {
      paysafe: {
        token: paysafeConfig?.paysafeToken,
        environment: paysafeConfig?.paysafeEnv,
      },
      paySafeToken: paysafeConfig?.paysafeToken,
      wallet: usable(walletCards),
      config: {
        defaultDepositAmounts: (
          depositConfig?.defaultDepositAmounts ?? []
        ).filter(Number.isFinite),
        userWalletCardsLimit: depositConfig?.userWalletCardsLimit,
        acceptedCards: paysafeConfig?.acceptedCards,
        additionalCVVInputRequired:
          paysafeConfig?.additionalCVVInputRequired ?? [],
        depositMethodDisplay: depositConfig?.depositMethodDisplay ?? {},
      },
      restrictions: {
        userDepositLimit: userDepositRestrictions?.limit,
        generalDepositLimits: {
          min: min ?? OPEN_LIMITS.min,
          max: max ?? OPEN_LIMITS.max,
        },
      },
      error: null,
    }
  }, [clientBackendService])

  const [refreshWallet, isRefreshing] = useAsyncCallback(async () => {
    const userId = getUserId() ?? ''
    const {walletCards, userDepositRestrictions} =
      await clientBackendService.getWalletAndRestrictions({userId})
    return {
      wallet: usable(walletCards),
      restrictions: {userDepositLimit: userDepositRestrictions?.limit},
      error: null,
    }
  }, [clientBackendService])

  return {isLoading, isRefreshing, bootstrapDeposits, refreshWallet}
}
