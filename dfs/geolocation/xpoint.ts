import {type LocationVerdict, xpoint} from '@platform/xpoint'

/** How a check of the player's place ended. */
export const CheckStatus = {
  IDLE: 'IDLE',
  WAITING: 'WAITING',
  ALLOWED: 'ALLOWED',
  DENIED: 'DENIED',
} as const satisfies {[Status in LocationVerdict['status']]: Status}

export type XpointResult = LocationVerdict

export default xpoint
