import {type SendRenewal, session} from '@platform/session'
import {hasEnded} from '@platform/tokens/claims'

/** The answer is nothing for whoever is there now. */
export class PlayerHasLeft extends Error {
  constructor() {
    super('Signed out')
  }
}

type Exchange<Reply> = {
  /** Under that token, or as a visitor. Resolves to whatever the server says. */
  send: (accessToken: string | undefined) => Promise<Reply>
  /** Whether the server did nothing, since the token had ended. */
  isTokenRefused: (reply: Reply) => boolean
  renew: SendRenewal
  /** A visitor may ask for it, too. */
  isRead?: boolean
}

/**
 * The one rule for the player's token. What was refused for it goes out once more with a new
 * one; nothing else is ever repeated: it could bet or pay twice. A request is sent and
 * answered for the player who made it, and for nobody after them.
 */
export async function asPlayer<Reply>({
  send,
  isTokenRefused,
  renew,
  isRead = false,
}: Exchange<Reply>): Promise<Reply> {
  const asked = await session.open()
  const isSamePlayer = session.rememberPlayer()
  // One that is about to end is good enough while a new one is on its way.
  if (hasEnded(asked?.accessToken)) await session.settled()

  const sendNow = async () => {
    const isVisit = isRead && !session.now()
    if (!isSamePlayer() && !isVisit) throw new PlayerHasLeft()
    const token = session.now()?.accessToken
    const reply = await send(token)
    if (token && !isSamePlayer()) throw new PlayerHasLeft()
    return {token, reply}
  }
  const {token, reply} = await sendNow()
  if (!token || !isTokenRefused(reply)) return reply
  await session.renew(renew, token).catch(() => {})
  // The same token would be refused again, and who was signed out by this did nothing.
  const now = session.now()
  const isFinal = now ? now.accessToken === token : !isRead
  return isFinal ? reply : (await sendNow()).reply
}
