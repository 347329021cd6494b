import {getUserId} from '@dfs/services/signedInUser'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

/** What the deposit screen needs to begin. */
export function useBootstrapDeposits() {
  const clientBackendService = useClientBackendService()

  const [bootstrapDeposits, isLoading] = useAsyncCallback(
    useCallback(async () => {
      const userId = getUserId() ?? ''
      const {
        depositConfig,
        paysafeConfig,
        userDepositRestrictions,
        walletCards,
      } = await clientBackendService.getDepositDataForUser({userId})
      const {paysafeToken, paysafeEnv, acceptedCards} = paysafeConfig
      return {
        paysafe: {token: paysafeToken, environment: paysafeEnv},
        paySafeToken: paysafeToken,
        wallet: walletCards ?? [],
        config: {
          defaultDepositAmounts: depositConfig.defaultDepositAmounts ?? [],
          userWalletCardsLimit: depositConfig.userWalletCardsLimit,
          acceptedCards,
          additionalCVVInputRequired:
            paysafeConfig.additionalCVVInputRequired ?? [],
          depositMethodDisplay: depositConfig.depositMethodDisplay ?? {},
        },
        restrictions: {
          userDepositLimit: userDepositRestrictions?.limit,
          generalDepositLimits: depositConfig.depositLimit,
        },
        error: null,
      }
    }, [clientBackendService]),
  )

  const [refreshWallet, isRefreshing] = useAsyncCallback(
    useCallback(async () => {
      const userId = getUserId() ?? ''
      const {walletCards, userDepositRestrictions} =
        await clientBackendService.getWalletAndRestrictions({userId})
      return {
        wallet: walletCards ?? [],
        restrictions: {userDepositLimit: userDepositRestrictions?.limit},
        error: null,
      }
    }, [clientBackendService]),
  )

  return {isLoading, isRefreshing, bootstrapDeposits, refreshWallet}
}
