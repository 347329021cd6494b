import {start} from '@platform/async/start'
import {type Answer, isRecord, isRefusal} from '@platform/http/answers'
import {expiresSoon} from './claims'

export const SESSIONS = '/api/v1/sessions'

export type Session = {accessToken: string; refreshToken: string}

type Held = {[Token in keyof Session]?: string | null}

/** One side of the app, golf or fantasy, as the renewal needs it. */
export type SessionHolder = {
  /** What it is signed in with at this moment. */
  held(): Held | Promise<Held>
  keep(session: Session): unknown
  /** Posts to the sessions, under the anonymous token; has to end some time. */
  send(body: ReturnType<typeof renewalRequest>): Promise<Answer>
}

const renewalRequest = (credentials: Held) => ({
  authentication: {type: 'refresh', credentials},
  eventInfo: {},
})

/**
 * Both sides may be signed in with the same session, and a server may take a
 * refresh token only once: so one exchange serves all who hold that token.
 */
type Exchange = {done: Promise<void>; heirs: Set<SessionRenewal>}
const exchanges = new Map<string, Exchange>()
const sides = new Set<SessionRenewal>()

/** Renews one side's session, once for all requests and streams that need it. */
export class SessionRenewal {
  private running: Promise<unknown> | undefined
  private signOuts = 0
  private readonly lostListeners = new Set<() => unknown>()

  constructor(private readonly holder: SessionHolder) {
    sides.add(this)
  }

  /** The renewal that all others wait for; whoever renews differently sets it. */
  get underWay(): Promise<unknown> | undefined {
    return this.running
  }

  set underWay(renewal: Promise<unknown> | undefined) {
    this.running = renewal
    const clear = () => {
      if (this.running === renewal) this.running = undefined
    }
    renewal?.then(clear, clear)
  }

  /**
   * Rejects unless the session was renewed, or is nobody's any more. With the token
   * that has to go, it does nothing when another renewal has replaced that.
   */
  async start(outdated?: string): Promise<void> {
    this.underWay ??= this.renew(outdated)
    await this.underWay
  }

  /** Waits for a renewal that is under way, however it ends. */
  async settled(): Promise<void> {
    await this.running?.catch(() => {})
  }

  /**
   * The access token to open a stream with, renewed first when it ends soon.
   * Without an answer it is the old one, and without a player none.
   */
  async freshAccessToken(): Promise<string | undefined> {
    await this.settled()
    const {accessToken} = await this.holder.held()
    if (!accessToken) return undefined
    if (!expiresSoon(accessToken)) return accessToken
    await this.start(accessToken).catch(() => {})
    return (await this.holder.held()).accessToken ?? undefined
  }

  /** A sign-out: nobody waits any longer, and a late answer is nobody's. */
  abandon(): void {
    this.running = undefined
    this.signOuts += 1
    for (const {heirs} of exchanges.values()) heirs.delete(this)
  }

  /** Tells when the API refuses to renew the session: time to sign in. */
  onLost(listener: () => unknown): () => void {
    this.lostListeners.add(listener)
    return () => {
      this.lostListeners.delete(listener)
    }
  }

  private async renew(outdated: string | undefined): Promise<void> {
    const {signOuts} = this
    const held = await this.holder.held()
    if (signOuts !== this.signOuts) return
    if (outdated && held.accessToken !== outdated) return
    const {refreshToken} = held
    if (!refreshToken) throw new Error('There is no session to renew')
    let exchange = exchanges.get(refreshToken)
    if (!exchange) {
      const heirs = new Set(sides)
      const done = this.exchange({...held, refreshToken}, heirs).finally(() =>
        exchanges.delete(refreshToken),
      )
      exchange = {done, heirs}
      exchanges.set(refreshToken, exchange)
    }
    await exchange.done
  }

  private async exchange(
    {accessToken, refreshToken}: Held & {refreshToken: string},
    heirs: Set<SessionRenewal>,
  ): Promise<void> {
    const answer = await this.holder.send(
      renewalRequest({refreshToken, accessToken}),
    )
    const session = sessionIn(answer)
    const isLost = isRefusal(answer)
    await Promise.all(
      [...heirs].map(async side => {
        // Signed out or in as somebody else meanwhile: this answer isn't theirs.
        const held = await side.holder.held()
        if (held.refreshToken !== refreshToken || !heirs.has(side)) return
        if (session) await side.holder.keep(session)
        if (isLost) side.tellLost()
      }),
    )
    if (!session) {
      throw new Error(`The session was not renewed (status ${answer.status})`)
    }
  }

  private tellLost(): void {
    // Nobody waits for them: a sign-out sends requests, which wait for this.
    for (const listener of [...this.lostListeners]) start(listener)
  }
}

function sessionIn({status, data}: Answer): Session | undefined {
  if (status < 200 || status > 299 || !isRecord(data)) return
  const {accessToken, refreshToken} = data
  if (typeof accessToken !== 'string' || typeof refreshToken !== 'string')
    return
  if (accessToken && refreshToken) return {accessToken, refreshToken}
}
