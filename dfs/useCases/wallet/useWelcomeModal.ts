// No screen uses it.

import {useShowWelcomeModalOnce} from '@dfs/account/useShowWelcomeModalOnce'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'
import {useDepositCallToAction} from './useDepositCallToAction'

function useWelcomeThenDeposit(): void {
  useShowWelcomeModalOnce()
  useDepositCallToAction()
}

/** What the lobby shows a player over itself. */
export const useWelcomeModal = Product.select({
  default: useDepositCallToAction,
  [Products.ostrel]: useWelcomeThenDeposit,
})
