import {readClaims} from '@platform/tokens/claims'

const MARGIN_MS = 60_000

/**
 * Whether a stream's token ends within a minute. One without an end never
 * does; one that can't be read has ended.
 */
export function isTokenExpired(token: string | null | undefined): boolean {
  const claims = readClaims(token)
  if (!claims) return true
  return !!claims.exp && Date.now() + MARGIN_MS > claims.exp * 1000
}

export function bearer(token: unknown): string {
  if (typeof token !== 'string' || !token) return ''
  return /^bearer /i.test(token) ? token : `Bearer ${token}`
}

type Refresh = {
  accessToken: string
  refreshToken: string
  authorization: string
}

const bare = (token: string) => token.replace('Bearer ', '')

/**
 * A fresh access token for the streams alone; the app keeps its own. Nothing
 * when the server gives none.
 */
export async function refreshStreamToken(
  apiUrl: string,
  {accessToken, refreshToken, authorization}: Refresh,
): Promise<string | undefined> {
  try {
    const response = await fetch(`${apiUrl}/api/v1/sessions`, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: authorization,
      },
      body: JSON.stringify({
        authentication: {
          type: 'refresh',
          credentials: {
            refreshToken: bare(refreshToken),
            accessToken: bare(accessToken),
          },
        },
      }),
    })
    const answer = (await response.json()) as {accessToken?: unknown} | null
    return typeof answer?.accessToken === 'string' && answer.accessToken
      ? answer.accessToken
      : undefined
  } catch {
    // The streams then open with the token at hand.
  }
}
