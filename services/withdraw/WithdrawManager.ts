import {managerOver} from '@services/registry/managerOver'
import type {WithdrawService} from './WithdrawService'

export class WithdrawManager extends managerOver<WithdrawService>()(
  'withdrawService',
  {
    getUserWallet: ['apiVersion', 'userId'],
    requestUserWithdrawal: [
      'apiVersion',
      'walletType',
      'firstName',
      'lastName',
      'emailAddress',
      'userId',
    ],
    requestUserVerification: [
      'apiVersion',
      'firstName',
      'lastName',
      'address',
      'zip',
      'dobYear',
      'dobMonth',
      'dobDay',
      'ssnLast4',
      'userId',
    ],
  },
) {}
