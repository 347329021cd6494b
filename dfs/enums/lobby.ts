/*
 * Describes the lobby's sections and banners, with section titles kept as text keys instead of
 * display text.
 */
import type {ValueOf} from './valueOf'

/**
 * The keys match those of LobbySectionTitles, so a section value can index it: 'freeToPlay' gives
 * 'lobby.sectionTitle.pickEm'. A new section needs an entry in both.
 */
export const LobbySectionTypes = {
  freeToPlay: 'freeToPlay',
  evergreen: 'evergreen',
} as const
export type LobbySectionTypes = ValueOf<typeof LobbySectionTypes>

/** The text key of each section’s title. */
export const LobbySectionTitles = {
  freeToPlay: 'lobby.sectionTitle.pickEm',
  evergreen: 'lobby.sectionTitle.evergreen',
} as const
export type LobbySectionTitles = ValueOf<typeof LobbySectionTitles>

export const HeroTypes = {
  fullImage: 'fullImage',
} as const
export type HeroTypes = ValueOf<typeof HeroTypes>

/** What a tap on a lobby banner does. */
export const HeroActionType = {
  deposit: 'deposit',
  contest: 'contest',
  referAFriend: 'referAFriend',
  welcome: 'welcome',
  openWebview: 'openWebview',
  noOp: 'noOp',
} as const
export type HeroActionType = ValueOf<typeof HeroActionType>

export const HeroStatus = {
  active: 'active',
  inactive: 'inactive',
} as const
export type HeroStatus = ValueOf<typeof HeroStatus>
