// No screen uses it.

import {managerOver} from '@services/registry/managerOver'
import type {WithdrawService} from './WithdrawService'

/**
 * Offers three calls of WithdrawService; addresses and bodies are built there.
 */
export class WithdrawManager extends managerOver<WithdrawService>()(
  'withdrawService',
  ['getUserWallet', 'requestUserWithdrawal', 'requestUserVerification'],
) {}
