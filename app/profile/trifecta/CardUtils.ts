/*
 * Builds the address of the game's page from a card's button and the player's session. getNextPath
 * picks the path, areParamsAllTruthy tells whether each value is there, and makeWebViewUrl joins
 * them, so the check belongs before the joining.
 */
import {TrifectaContestCardPrimaryButtonVariant as Variant} from '@app/constants/variants'

type PageValues = {
  webViewUrl: string
  path: string
  contestId: string
  accessToken: string
  refreshToken: string
  userId: string
  appVersion: string
  build: string
  deviceId: string
}

/**
 * The word "summary" counts beyond the address: makeWebViewUrl looks for it in the path and then
 * adds edit=true.
 */
const PATHS: Record<string, string> = {
  [Variant.goToPlay]: 'picks/new',
  [Variant.goToEditPicks]: 'picks/summary',
  [Variant.goToPastResults]: 'results',
}

/** The part of the game that the player came for. */
export const getNextPath = (variant: string | undefined): string =>
  PATHS[variant ?? ''] ?? 'tracking'

/**
 * "Bearer aaa" becomes "aaa"; a token without the prefix passes unchanged.
 */
const bare = (token: string) => token.replace('Bearer ', '')

export const CardUtils = {
  // An empty string counts as missing, just like undefined. As a type guard it lets the caller
  // hand the values on without further checks.
  areParamsAllTruthy: <Values extends object>(
    values: Values,
  ): values is {[Name in keyof Values]: NonNullable<Values[Name]>} =>
    Object.values(values).every(Boolean),

  /** It carries the player's session, so it belongs in no log and no report. */
  makeWebViewUrl: ({
    webViewUrl,
    path,
    contestId,
    accessToken,
    refreshToken,
    userId,
    appVersion,
    build,
    deviceId,
  }: PageValues): string =>
    `${webViewUrl}/${path}/${contestId}` +
    `?accessToken=${bare(accessToken)}` +
    `&refreshToken=${bare(refreshToken)}` +
    `&userId=${userId}` +
    `&appVersion=${appVersion}` +
    `&build=${build}` +
    `&deviceId=${deviceId}` +
    (path.includes('summary') ? '&edit=true' : ''),
}
