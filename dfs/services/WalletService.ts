/*
 * Asks the wallet endpoint whether a user can pay a given amount. The base URL is read on each
 * call, so set it before the first check.
 */
import {TransactionWalletType} from '@dfs/enums/wallet'
import {networkingService} from '@dfs/networking'
import {path} from '@platform/http/path'
import Decimal from 'decimal.js'

export class WalletService {
  static readonly Endpoints = {
    sufficientFunds: (userId: string) =>
      path`/api/v1/wallet/sufficientFunds/${userId}`,
  }

  baseURL = ''
  private readonly networkingService = networkingService

  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
  }

  /** Whether the wallet covers an amount of cents. */
  async checkSufficientFunds({
    userId,
    amount,
    includeBonusFunds,
    walletType = TransactionWalletType.cents,
  }: {
    userId: string
    amount: Decimal.Value
    includeBonusFunds: boolean
    walletType?: TransactionWalletType
  }) {
    // The amount is sent as a deduction, hence negated: 500 becomes -500 under the wallet type's
    // key. deductTypeOnly is the opposite of includeBonusFunds.
    return this.networkingService.post<{sufficientFunds: boolean}>({
      url: this.baseURL + WalletService.Endpoints.sufficientFunds(userId),
      data: {
        deductTypeOnly: !includeBonusFunds,
        valueMap: {[walletType]: new Decimal(amount).negated().toNumber()},
      },
    })
  }
}
