import type {ValueOf} from '../valueOf'

export const PaymentCardTypes = {
  AM: 'AM',
  DI: 'DI',
  JC: 'JC',
  MC: 'MC',
  MD: 'MD',
  SO: 'SO',
  VD: 'VD',
  VE: 'VE',
  VI: 'VI',
} as const
export type PaymentCardTypes = ValueOf<typeof PaymentCardTypes>

export const PaySafeEnv = {
  TEST: 'TEST',
  LIVE: 'LIVE',
} as const
export type PaySafeEnv = ValueOf<typeof PaySafeEnv>
