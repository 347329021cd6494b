import {type Answer, isRecord} from '@platform/http/answers'
import {readClaims} from '@platform/tokens/claims'

/** Where sessions are opened and renewed. */
export const SESSIONS = '/api/v1/sessions'

type Tokens = {accessToken: string; refreshToken: string}
export type Session = Tokens & {userId: string}

export const renewalRequest = ({accessToken, refreshToken}: Tokens) => ({
  authentication: {type: 'refresh', credentials: {refreshToken, accessToken}},
  eventInfo: {},
})

/** Posts to the sessions, under the anonymous token; has to end some time. */
export type SendRenewal = (
  body: ReturnType<typeof renewalRequest>,
) => Promise<Answer>

/** Nothing unless both are there: half a session is none. */
export function tokensIn(record: unknown): Tokens | undefined {
  if (!isRecord(record)) return
  const {accessToken, refreshToken} = record
  if (typeof accessToken !== 'string' || typeof refreshToken !== 'string')
    return
  if (accessToken && refreshToken) return {accessToken, refreshToken}
}

/** The same with its player. What the token says of itself counts first. */
export function sessionIn(record: unknown): Session | undefined {
  const tokens = tokensIn(record)
  if (!tokens || !isRecord(record)) return
  const userId = readClaims(tokens.accessToken)?.uid || record.userId
  if (userId) return {...tokens, userId: String(userId)}
}
