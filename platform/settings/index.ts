import {computer} from './computer'

/**
 * What a build sets from outside. Each value has one that suits development
 * against the local back-end, so a fresh checkout runs without any setting.
 */
export type BuildKind = 'development' | 'test' | 'internal' | 'store'

// A finished bundle whose maker forgot to say is for players: the other kinds
// pretend checks that players may not get round.
const unsaid = process.env.NODE_ENV === 'production' ? 'store' : 'development'

// The bundler replaces only whole `process.env.EXPO_PUBLIC_…` expressions, so
// each one is written out.
const buildKind = (process.env.EXPO_PUBLIC_BUILD_KIND ?? unsaid) as BuildKind

/** "origin" means the host that served the page: each journey has its own. */
function backendUrl(): string {
  const given = process.env.EXPO_PUBLIC_BACKEND_URL ?? `http://${computer}:8090`
  if (given !== 'origin') return given
  return typeof location === 'undefined' ? '' : location.origin
}

export const settings = {
  buildKind,
  /** Store builds talk to real vendors and take no outside steering. */
  isStoreBuild: buildKind === 'store',
  /** Only these may pretend what an outside vendor would answer. */
  canPretend: buildKind === 'development' || buildKind === 'test',
  backendUrl: backendUrl(),
  /** Where players write for help; many texts name it. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@pelto.test',
  /** The card processor's script. Without it players can't add a card. */
  cardFieldsScript:
    process.env.EXPO_PUBLIC_CARD_FIELDS_SCRIPT ??
    (buildKind === 'store' ? '' : `${backendUrl()}/pages/card-fields.js`),
  gamblingCouncilUrl:
    process.env.EXPO_PUBLIC_GAMBLING_COUNCIL_URL ??
    'https://www.ncpgambling.org',
} as const
