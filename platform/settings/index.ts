/**
 * What a build sets from outside. Each value has one that suits development
 * against the local back-end, so a fresh checkout runs without any setting.
 */
export type BuildKind = 'development' | 'test' | 'internal' | 'store'

// The bundler replaces only whole `process.env.EXPO_PUBLIC_…` expressions, so
// each one is written out.
const buildKind = (process.env.EXPO_PUBLIC_BUILD_KIND ??
  'development') as BuildKind

/** "origin" means the host that served the page: each journey has its own. */
function backendUrl(): string {
  const given = process.env.EXPO_PUBLIC_BACKEND_URL ?? 'http://localhost:8090'
  if (given !== 'origin') return given
  return typeof location === 'undefined' ? '' : location.origin
}

export const settings = {
  buildKind,
  /** Store builds talk to real vendors and take no outside steering. */
  isStoreBuild: buildKind === 'store',
  backendUrl: backendUrl(),
} as const
