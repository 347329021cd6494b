/*
 * Carries the lobby strings under upper-case keys. Members differ from the library's tables only
 * in their keys, so match by value: NO_OP and noOp both hold 'noOp'.
 */
import type {ValueOf} from '../valueOf'

export const LobbySectionTypes = {
  FREE_TO_PLAY: 'freeToPlay',
  EVERGREEN: 'evergreen',
} as const
export type LobbySectionTypes = ValueOf<typeof LobbySectionTypes>

export const HeroTypes = {
  FULL_IMAGE: 'fullImage',
} as const
export type HeroTypes = ValueOf<typeof HeroTypes>

export const HeroActionType = {
  DEPOSIT: 'deposit',
  CONTEST: 'contest',
  REFER_A_FRIEND: 'referAFriend',
  WELCOME: 'welcome',
  OPEN_WEBVIEW: 'openWebview',
  NO_OP: 'noOp',
} as const
export type HeroActionType = ValueOf<typeof HeroActionType>

export const HeroStatus = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const
export type HeroStatus = ValueOf<typeof HeroStatus>
