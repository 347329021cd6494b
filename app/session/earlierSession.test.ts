/*
 * Leaves a player's tokens in each of the places where an earlier session may lie, and checks that
 * earlierSession finds them, forgets them and prefers the right ones. The stores are real and
 * outlast a test, so every case has to end with nothing left behind.
 */
import {persistor, store} from '@app/store'
import {setOldTokens} from '@app/store/slices/authentication'
import {store as fantasyStore, resetAllStateAction, setTokens} from '@dfs/store'
import {secureStore} from '@platform/secureStore'
import {earlierCredentials} from '@platform/secureStore/earlier'
import {storage} from '@platform/storage'
import {earlierSession} from './earlierSession'

/**
 * Shaped like a signed token: three parts, the middle one holding the claims, here {"uid":"ann"}.
 * The expected userId can only come from there. The first letter tells the two tokens apart, so
 * mixing them up would fail.
 */
const tokensOf = (uid: string) => {
  const claims = Buffer.from(JSON.stringify({uid})).toString('base64url')
  return {accessToken: `a.${claims}.x`, refreshToken: `r.${claims}.x`}
}
const golfKeys = {
  accessToken: 'pelto:royale:accessToken',
  refreshToken: 'pelto:royale:refreshToken',
}

/**
 * Each entry puts the tokens in one place, and its name becomes part of the test's title.
 */
const leave: Record<string, (tokens: ReturnType<typeof tokensOf>) => unknown> =
  {
    async 'golf, encrypted'(tokens) {
      await secureStore.setItem(golfKeys.accessToken, tokens.accessToken)
      await secureStore.setItem(golfKeys.refreshToken, tokens.refreshToken)
    },
    async 'golf, in the clear'(tokens) {
      await storage.setItem(golfKeys.accessToken, tokens.accessToken)
      await storage.setItem(golfKeys.refreshToken, tokens.refreshToken)
      // With the encrypted store failing at every read, the tokens can only be found in the plain
      // storage.
      const failure = new Error('locked')
      jest.spyOn(secureStore, 'getItem').mockRejectedValue(failure)
    },
    'the system’s credentials': tokens =>
      jest
        .spyOn(earlierCredentials, 'getItem')
        .mockImplementation(
          async kind => tokens[kind as keyof typeof tokens] ?? null,
        ),
    'golf’s store': tokens => store.dispatch(setOldTokens(tokens)),
    'the fantasy store': tokens => fantasyStore.dispatch(setTokens(tokens)),
  }

// Empties the fantasy store here, as its case ends before anything is forgotten.
afterEach(() => {
  jest.restoreAllMocks()
  fantasyStore.dispatch(resetAllStateAction())
})

test.each(Object.keys(leave))(
  'a player of %s is found until forgotten',
  async place => {
    // Proves that the case before left nothing that could be found in place of this one.
    await expect(earlierSession.find()).resolves.toBeUndefined()
    await leave[place]?.(tokensOf('ann'))
    await expect(earlierSession.find()).resolves.toEqual({
      ...tokensOf('ann'),
      userId: 'ann',
    })
    if (place === 'the fantasy store') return
    // Lifts the mocked reads, so that forgetting and the last look work on the real stores.
    jest.restoreAllMocks()
    await earlierSession.forget()
    // Golf's store is written out with a delay; this waits until its pending changes are through.
    await persistor.flush()
    await expect(earlierSession.find()).resolves.toBeUndefined()
  },
)

test('what may be a former player’s counts for nobody, and golf’s counts first', async () => {
  await leave['the fantasy store']?.(tokensOf('ben'))
  await leave['the system’s credentials']?.(tokensOf('old'))
  // With this mark set, the system's credentials no longer count: "ben" of the fantasy store is
  // found, not "old". Golf's own tokens, added next, then go before his.
  await storage.setItem('pelto_old_tokens_moved', 'true')
  await expect(earlierSession.find()).resolves.toMatchObject({userId: 'ben'})
  await leave['golf, encrypted']?.(tokensOf('ann'))
  await expect(earlierSession.find()).resolves.toMatchObject({userId: 'ann'})
  await earlierSession.forget()
})
