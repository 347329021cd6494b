import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import type {TextStore} from '@platform/storage'
import {expiresSoon} from '@platform/tokens/claims'
import type {LoggingManager} from '@services/logging/LoggingManager'
import type {StorageManager} from '@services/storage/StorageManager'

const TOKEN_TYPES = ['accessToken', 'anonToken', 'refreshToken'] as const
export type TokenType = (typeof TOKEN_TYPES)[number]

/** The golf store's copy of the tokens, which the live-event streams read. */
export type TokenMirror = {
  getToken(tokenType: TokenType): string | null | undefined
  setToken(next: {tokenType: TokenType; token: string}): void
}

type Collaborators = {
  loggingManager: LoggingManager
  storageManager: StorageManager
  /** An earlier version of the app kept the tokens here, by their kinds. */
  credentialStore: Omit<TextStore, 'setItem'>
  mirror: TokenMirror
}

/** A read that hangs must not hold up the next one. */
const LONGEST_READ_MS = 3000
const OLD_TOKENS_MOVED = 'pelto_old_tokens_moved'

/** Keeps the golf side's three bearer tokens. */
export class PeltoTokenService {
  static readonly TokenKey = 'pelto:royale'
  static readonly TokenType = {
    accessToken: 'accessToken',
    anonToken: 'anonToken',
    refreshToken: 'refreshToken',
  } as const

  /**
   * What this run knows. A missing kind may still lie in storage; null means
   * cleared, whatever storage holds.
   */
  private readonly memory = new Map<TokenType, string | null>()
  private readonly unremoved = new Set<TokenType>()
  private takeover: Promise<void> | undefined
  private readonly lastSteps = new Map<TokenType, Promise<unknown>>()

  constructor(private readonly using: Collaborators) {}

  /**
   * Takes over the tokens that an earlier version of the app has left, once a run.
   * Nobody waits long for it.
   */
  init(): Promise<void> {
    this.takeover ??= inTime(
      this.takeOverOldTokens(),
      LONGEST_READ_MS,
      undefined,
    )
    return this.takeover
  }

  private async takeOverOldTokens(): Promise<void> {
    const {credentialStore, storageManager} = this.using
    // Were they moved but not deleted, they may be a former player's by now.
    const moved = await storageManager.getItem({key: OLD_TOKENS_MOVED})
    const old = new Map<TokenType, string>()
    for (const tokenType of moved ? [] : TOKEN_TYPES) {
      const token = await credentialStore.getItem(tokenType)
      if (token) old.set(tokenType, token)
    }
    for (const [tokenType, token] of old) {
      // Signed in or out meanwhile: that holds.
      if (this.memory.has(tokenType)) continue
      this.memory.set(tokenType, token)
      await this.store(tokenType, token)
    }
    if (old.size > 0) {
      await storageManager.setItem({key: OLD_TOKENS_MOVED, value: 'true'})
    }
    await Promise.all(TOKEN_TYPES.map(type => credentialStore.removeItem(type)))
  }

  tokenKey(tokenType: TokenType): string {
    return `${PeltoTokenService.TokenKey}:${tokenType}`
  }

  /** Whether it has less than a minute left at that time. */
  isTokenExpired({
    token,
    time = Date.now(),
  }: {
    token: string | null | undefined
    time?: Date | number
  }): boolean {
    return expiresSoon(token, {now: Number(time)})
  }

  async getToken(tokenType: TokenType): Promise<string | null> {
    if (this.unremoved.delete(tokenType)) {
      start(this.resetTokenType(tokenType))
    }
    try {
      const token = this.memory.has(tokenType)
        ? this.memory.get(tokenType)
        : await this.readStored(tokenType)
      if (!token) return null
      const {mirror} = this.using
      if (!mirror.getToken(tokenType)) mirror.setToken({tokenType, token})
      return token
    } catch (error) {
      this.log(error, 'getToken', tokenType)
      return null
    }
  }

  getAccessToken = () => this.getToken('accessToken')
  getAnonToken = () => this.getToken('anonToken')
  getRefreshToken = () => this.getToken('refreshToken')

  /** Counts from this moment on, also when storing fails (false). */
  async setToken({
    tokenType,
    token,
  }: {
    tokenType: TokenType
    token: string
  }): Promise<boolean> {
    this.memory.set(tokenType, token)
    this.unremoved.delete(tokenType)
    try {
      await this.store(tokenType, token)
      // A sign-out meanwhile has emptied the mirror for good.
      if (this.memory.get(tokenType) === token) {
        this.using.mirror.setToken({tokenType, token})
      }
      return true
    } catch (error) {
      this.log(error, 'setToken', tokenType)
      return false
    }
  }

  setAccessToken = ({token}: {token: string}) =>
    this.setToken({tokenType: 'accessToken', token})

  setAnonToken = ({token}: {token: string}) =>
    this.setToken({tokenType: 'anonToken', token})

  setRefreshToken = ({token}: {token: string}) =>
    this.setToken({tokenType: 'refreshToken', token})

  /**
   * Leaves the mirror alone: the store's own reset empties it. After a failed
   * removal (false) the next read tries again.
   */
  async resetTokenType(tokenType: TokenType): Promise<boolean> {
    this.memory.set(tokenType, null)
    try {
      await this.inOrder(tokenType, () =>
        this.using.storageManager.removeItem({key: this.tokenKey(tokenType)}),
      )
      return true
    } catch (error) {
      if (this.memory.get(tokenType) === null) this.unremoved.add(tokenType)
      this.log(error, 'resetTokenType', tokenType)
      return false
    }
  }

  resetAccessToken = () => this.resetTokenType('accessToken')
  resetAnonToken = () => this.resetTokenType('anonToken')
  resetRefreshToken = () => this.resetTokenType('refreshToken')

  private async readStored(tokenType: TokenType): Promise<string | null> {
    const key = this.tokenKey(tokenType)
    const stored = await this.inOrder(
      tokenType,
      () => this.using.storageManager.getItem({key}),
      LONGEST_READ_MS,
    )
    // Signed in or out while storage was being read: that holds.
    const known = this.memory.get(tokenType)
    if (known !== undefined) return known
    if (stored) this.memory.set(tokenType, stored)
    return stored
  }

  private store(tokenType: TokenType, token: string): Promise<void> {
    return this.inOrder(tokenType, () =>
      this.using.storageManager.setItem({
        key: this.tokenKey(tokenType),
        value: token,
      }),
    )
  }

  /**
   * A slow write must not land after the removal that followed it, and a read
   * may write too: it moves a token that lies in the clear.
   */
  private inOrder<Result>(
    tokenType: TokenType,
    step: () => Promise<Result>,
    longestWait?: number,
  ): Promise<Result> {
    const before = this.lastSteps.get(tokenType) ?? Promise.resolve()
    const done = before.then(step)
    const over = done.then(
      () => {},
      () => {},
    )
    this.lastSteps.set(
      tokenType,
      longestWait ? inTime(over, longestWait, undefined) : over,
    )
    return done
  }

  private log(error: unknown, operation: string, tokenType: TokenType): void {
    this.using.loggingManager.logError({
      error,
      context: {method: `tokenService.${operation}()`, tokenType},
    })
  }
}
