/*
 * Checks that an answer asked for before the app learned something new is asked for again and that
 * the newer one ends up in the store. A table gives for each read the method to mock, its older
 * and newer answer, how to look up the outcome and what it should be. Each case holds back the
 * first answer, makes the change and only then lets the answer through. The last test covers a
 * user read beside a support chat that hangs.
 */
import {services} from '@dfs/services'
import {resetAllStateAction, store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {setVerificationStatus} from '@dfs/store/slices/user'
import {session} from '@platform/session'
import {supportChat} from '@platform/supportChat'
import {act} from '@testing-library/react-native'
import {useFetchUser} from './account/useFetchUser'
import {useFetchLobbyData} from './lobby/useFetchLobbyData'
import {renderUseCase} from './renderUseCase'
import {useFetchWalletBalance} from './wallet/useFetchWalletBalance'

const {clientBackendService, userService} = services

/** What the server says once it knows of everything, and what it said before. */
const lobby = (hasDeposited: boolean) => ({
  contests: [{_id: hasDeposited ? 'for the player' : 'for visitors'}],
  depositHistory: {hasDeposited},
})
const user = (verified: boolean) => ({
  user: {_id: 'ann', events: {identityVerification: {verified}}},
})
const balance = (currentBalance: number) => ({balance: {currentBalance}})

/**
 * Each row is service, method, the two answers, a look at the store and the expected value. The
 * const assertion keeps the rows as tuples, so they can be taken apart by position.
 */
const reads = {
  lobby: [
    clientBackendService,
    'getLobbyData',
    [lobby(false), lobby(true)],
    () => {
      const {lobby, settings} = store.getState()
      return [lobby.contests?.[0]?._id, settings.hasDeposited]
    },
    ['for the player', true],
  ],
  user: [
    userService,
    'getUser',
    [user(false), user(true)],
    () => store.getState().user.events?.identityVerification?.verified,
    true,
  ],
  balance: [
    clientBackendService,
    'getUserBalance',
    [balance(0), balance(900)],
    () => store.getState().user.wallet?.currentBalance,
    900,
  ],
} as const

const signIn = () =>
  session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})

// Without a fresh session and store, a sign-in or deposit left from an earlier case would no
// longer count as a change.
beforeEach(async () => {
  await session.end()
  store.dispatch(resetAllStateAction())
})
afterEach(() => jest.restoreAllMocks())

test.each<[keyof typeof reads, string, () => unknown]>([
  ['lobby', 'sign-in', signIn],
  [
    'lobby',
    'deposit',
    () => store.dispatch(setHasDeposited({hasDeposited: true})),
  ],
  [
    'user',
    'identity check',
    () => store.dispatch(setVerificationStatus({verificationStatus: true})),
  ],
  ['balance', 'sign-in', signIn],
])(
  'a %s that was asked for before a %s is asked for again',
  async (name, _, change) => {
    const [service, method, [before, after], shown, expected] = reads[name]
    let answerFirst = (_: unknown) => {}
    // The first call gets a promise that stays open until answerFirst is called; later calls get
    // the newer answer at once.
    const ask = jest
      .spyOn(
        service as object as Record<string, () => Promise<unknown>>,
        method,
      )
      .mockResolvedValue(after)
      .mockReturnValueOnce(
        new Promise(resolve => {
          answerFirst = resolve
        }),
      )
    const {result} = renderUseCase(() => ({
      lobby: useFetchLobbyData().fetchLobby,
      user: useFetchUser().fetchUser,
      balance: useFetchWalletBalance().fetchWalletBalance,
    }))
    await act(async () => {
      // Not awaited yet: the change has to fall between the question and its answer.
      const reading = result.current[name]()
      change()
      answerFirst(before)
      await reading
    })
    expect(shown()).toEqual(expected)
    // One outdated request and one repeat; a third would mean that the read goes on asking
    // although nothing has changed since.
    expect(ask).toHaveBeenCalledTimes(2)
  },
)

test('a support chat that never answers keeps no read waiting', async () => {
  jest.spyOn(userService, 'getUser').mockResolvedValue(user(true))
  // This promise never settles, so a fetch that waited for the chat would never end.
  jest.spyOn(supportChat, 'updateUser').mockReturnValue(new Promise(() => {}))
  const {result} = renderUseCase(useFetchUser)
  expect(await act(() => result.current.fetchUser())).toEqual({error: null})
})
