import {services} from '@dfs/services'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {WalletBalance} from '@dfs/store/records'
import {setUserBalance} from '@dfs/store/slices/user'
import {inTime} from '@platform/async/inTime'
import {readNow} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'

/** In milliseconds: by then the player learns how a payment ended, whatever the balance. */
const LONGEST_WAIT = 4000

/** The player's money. */
export const balanceRead = (): Subject<WalletBalance> => ({
  key: ['fantasy', 'balance'],
  ask: async () => {
    const asked = {userId: getUserId() ?? ''}
    return (await services.clientBackendService.getUserBalance(asked)).balance
  },
  take: balance => store.dispatch(setUserBalance(balance)),
})

/** Anew, however long it takes. Rejects when the server refuses. */
export const readBalance = () => readNow(balanceRead())

/** After money has moved. Resolves to whether the new balance is there. */
export const readBalanceSoon = (): Promise<boolean> =>
  inTime(
    readBalance().then(
      () => true,
      () => false,
    ),
    LONGEST_WAIT,
    false,
  )
