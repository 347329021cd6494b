import {persistor, store} from '@app/store'
import {clearTokens, setOldTokens} from '@app/store/slices/authentication'
import {savedTokens} from '@dfs/store/host'
import {secureStore} from '@platform/secureStore'
import {earlierCredentials} from '@platform/secureStore/earlier'
import {type Session, sessionIn} from '@platform/session'
import {storage, type TextStore} from '@platform/storage'
import {PeltoTokenService} from '@services/tokens/PeltoTokenService'

const TOKENS = ['accessToken', 'refreshToken'] as const
type Kind = (typeof TOKENS)[number]

/** Once they were moved from there, what is left may be a former player's. */
const CREDENTIALS_MOVED = 'pelto_old_tokens_moved'
const golfKey = (kind: Kind) => `${PeltoTokenService.TokenKey}:${kind}`

/** The earliest ones lie in the clear; they count also while the phone can't decrypt. */
const golfToken = async (kind: Kind) =>
  (await secureStore.getItem(golfKey(kind)).catch(() => null)) ||
  storage.getItem(golfKey(kind))

/** Where nothing can be deleted, an empty text stands for nothing. */
const clear = (place: TextStore, key: string) =>
  place.removeItem(key).catch(() => place.setItem(key, ''))

async function pairOf(read: (kind: Kind) => Promise<string | null>) {
  const [accessToken, refreshToken] = await Promise.all(TOKENS.map(read))
  return {accessToken, refreshToken}
}

/** Golf's own from the newest to the oldest, then that of the fantasy side. */
const places: readonly (() => Promise<unknown>)[] = [
  () => pairOf(golfToken),
  async () =>
    (await storage.getItem(CREDENTIALS_MOVED)) === null &&
    pairOf(earlierCredentials.getItem),
  async () => {
    await persistor.flush()
    const kept = store.getState().authentication
    return {
      accessToken: kept.oldAccessToken ?? kept.accessToken,
      refreshToken: kept.oldRefreshToken ?? kept.refreshToken,
    }
  },
  savedTokens,
]

/** What an earlier version of the app has left of a player's session. */
export const earlierSession = {
  async find(): Promise<Session | undefined> {
    for (const read of places) {
      const found = sessionIn(await read().catch(() => undefined))
      if (found) return found
    }
  },

  async forget(): Promise<void> {
    store.dispatch(clearTokens())
    store.dispatch(setOldTokens({}))
    await Promise.allSettled(
      TOKENS.flatMap(kind => [
        clear(secureStore, golfKey(kind)),
        clear(storage, golfKey(kind)),
        earlierCredentials.removeItem(kind),
      ]),
    )
  },
}
