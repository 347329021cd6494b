/**
 * The settings that a build for players lacks. Their stand-ins suit development alone: such a
 * build would look for its back-end on the player's own phone.
 */
exports.missingSettings = env => {
  const isForPlayers =
    env.NODE_ENV === 'production' &&
    (env.EXPO_PUBLIC_BUILD_KIND ?? 'store') === 'store'
  if (!isForPlayers) return []
  const environment = (env.EXPO_PUBLIC_GOLF_ENVIRONMENT ?? 'production')
    .replace(/[A-Z]/g, '_$&')
    .toUpperCase()
  return [
    'EXPO_PUBLIC_BACKEND_URL',
    `EXPO_PUBLIC_ANONYMOUS_TOKEN_${environment}`,
    'EXPO_PUBLIC_SUPPORT_EMAIL',
  ].filter(name => !env[name])
}
