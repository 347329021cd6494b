import type {TokenManager} from '@services/tokens/TokenManager'
import type {Answer} from './answers'
import {isSamePlayer} from './isSamePlayer'
import type {SentRequest} from './NetworkingService'

export const SESSIONS = '/api/v1/sessions'

// Every other request waits for the renewal, so it can't take for ever.
const LONGEST_WAIT_MS = 30_000

/** Answers that say that this session is over, not that the server is unwell. */
const REFUSED = [400, 401, 403, 404]

/** Renews the signed-in session, once for everybody who needs it. */
export class SessionRenewal {
  private running: Promise<void> | undefined
  private readonly lostListeners = new Set<() => void>()

  constructor(
    private readonly tokenManager: TokenManager,
    /** Sends under the anonymous token. */
    private readonly deliver: (request: SentRequest) => Promise<Answer>,
  ) {}

  start(): Promise<void> {
    if (this.running) return this.running
    const running = this.renew().finally(() => {
      if (this.running === running) this.running = undefined
    })
    this.running = running
    return running
  }

  /** Waits for a renewal that is under way, however it ends. */
  async settled(): Promise<void> {
    await this.running?.catch(() => {})
  }

  /** The access token to try again with: a newer one of the same player. */
  async after(refusedToken: string): Promise<string | null> {
    // Another request may have had the session renewed in the meantime.
    if ((await this.tokenManager.getAccessToken()) === refusedToken) {
      await this.start().catch(() => {})
    }
    const token = await this.tokenManager.getAccessToken()
    const isBetter = token !== refusedToken && isSamePlayer(token, refusedToken)
    return isBetter ? token : null
  }

  /** Nobody waits any longer for a renewal that is under way. */
  abandon(): void {
    this.running = undefined
  }

  onLost(listener: () => void): () => void {
    this.lostListeners.add(listener)
    return () => {
      this.lostListeners.delete(listener)
    }
  }

  private async renew(): Promise<void> {
    const {tokenManager} = this
    const refreshToken = await tokenManager.getRefreshToken()
    if (!refreshToken) throw new Error('There is no session to renew')
    const accessToken = await tokenManager.getAccessToken()

    const {status, data} = await this.deliver({
      method: 'POST',
      url: SESSIONS,
      data: {
        authentication: {
          type: 'refresh',
          credentials: {refreshToken, accessToken},
        },
        eventInfo: {},
      },
      timeout: LONGEST_WAIT_MS,
    })

    // Signed out or in as somebody else meanwhile: this answer is nobody's.
    if ((await tokenManager.getRefreshToken()) !== refreshToken) return
    if (REFUSED.includes(status)) {
      for (const listener of [...this.lostListeners]) listener()
    }
    const session = (data ?? {}) as Record<string, unknown>
    if (
      status !== 200 ||
      typeof session.accessToken !== 'string' ||
      typeof session.refreshToken !== 'string'
    ) {
      throw new Error(`The session was not renewed (status ${status})`)
    }
    // Both at once, so that a sign-out can't come in between.
    await Promise.all([
      tokenManager.setRefreshToken({token: session.refreshToken}),
      tokenManager.setAccessToken({token: session.accessToken}),
    ])
  }
}
