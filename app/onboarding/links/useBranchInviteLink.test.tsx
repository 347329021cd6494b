/*
 * Follows an invite link from the branch callbacks through the store to the joined league, with
 * the real store and popups but fake managers and navigation. `setUp` renders the hook next to
 * `Game`, and `open` feeds one link to both callbacks. The callbacks only put the invite into the
 * store; `useWaitingInvite`, mounted for signed-in players, takes it from there. The store is
 * shared by the whole module, so it has to be reset before a test signs in or opens a link.
 */
import {useWaitingInvite} from '@app/leagues/join/useWaitingInvite'
import {
  GolfStoreProvider,
  resetAllStateAction,
  store,
  useRedux,
} from '@app/store'
import {selectIsSignedIn} from '@app/store/selectors'
import {setInvite} from '@app/store/slices/invite'
import {setIsSignedIn} from '@app/store/slices/ui'
import {en} from '@app/strings'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {fakeI18n} from '@services/testing/fakes'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import type {ReactElement, ReactNode} from 'react'
import {useBranchInviteLink} from './useBranchInviteLink'

texts.load('golf', en)

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". This one is read when a component renders, by which time it is set.
 */
const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  ...jest.requireActual('@react-navigation/native'),
  // With nothing to go back to, the callback for a stranger never reaches `popToTop`, which this
  // fake doesn't have.
  useNavigation: () => ({navigate: mockNavigate, canGoBack: () => false}),
}))

// Pauses end at once, so no test waits in real time.
jest.mock('@platform/async/timing', () => ({sleep: async () => {}}))

/**
 * Serves both callbacks: the invite is read from `data`, the referrer from the top level.
 */
const link = {data: {inviteId: 'i1', groupName: 'Swingers'}, referredBy: 'u2'}

function Player() {
  useWaitingInvite()
  return null
}
/**
 * Without a signed-in player the hook isn't mounted, so an invite stays in the store untouched.
 */
const Game = () => useRedux(selectIsSignedIn) && <Player />

/** The callbacks of the screen's first picture, as a subscription holds them. */
function setUp({answer = {}, group = {}}: {answer?: object; group?: object}) {
  const joinGroup = jest.fn(async () => answer)
  managers.fill({
    i18nManager: fakeI18n(),
    groupManager: {
      getGroup: async () => group,
      getGroups: async () => ({groups: [{_id: 'g1'}]}),
      // Empty until `joinGroup` has been called, and then it names g1 even if the answer was an
      // error.
      getAllMembershipsForUser: async () => ({
        memberships: joinGroup.mock.calls.map(() => ({groupId: 'g1'})),
      }),
    },
    userManager: {
      joinGroup,
      getGroupInvites: async () => ({invites: [{_id: 'i1', groupId: 'g1'}]}),
    },
  } as unknown as ManagerRegistry)
  const {result} = renderHook(
    () => ({...useBranchInviteLink(), popup: usePopupState()}),
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <GolfStoreProvider>
          <PopupProvider>
            {children}
            <Game />
          </PopupProvider>
        </GolfStoreProvider>
      ),
    },
  )
  // Taken once, after the first render. They still see a later sign-in, because they ask the store
  // at the time of the call.
  const {branchInviteCallback, referralCallback} = result.current
  return {
    joinGroup,
    popup: () => result.current.popup.content,
    async open() {
      await act(async () => {
        await branchInviteCallback(null, link)
        await referralCallback(null, link)
      })
      // A stranger's invite stays in the store, so waiting for it to go would run into the
      // timeout.
      if (!selectIsSignedIn(store.getState())) return
      // A player's invite goes once the league is joined, or isn't.
      await waitFor(() => expect(store.getState().invite.inviteId).toBeNull())
    },
  }
}

function signIn() {
  session.begin({userId: 'u1', accessToken: 'a', refreshToken: 'r'})
  // `void` keeps the dispatched action from becoming the return value that `act` looks at.
  act(() => void store.dispatch(setIsSignedIn({isSignedIn: true})))
}

beforeEach(() => {
  mockNavigate.mockClear()
  store.dispatch(resetAllStateAction())
})

test('an invite waits for a stranger, and takes a player into the league', async () => {
  const group = {_id: 'g1', groupName: 'Swingers'}
  const {open, joinGroup, popup} = setUp({
    answer: {invite: {groupId: 'g1'}},
    group: {group},
  })
  await open()
  const {invite, onboarding} = store.getState()
  expect(invite).toEqual({inviteId: 'i1', groupName: 'Swingers'})
  expect(onboarding).toMatchObject({referredBy: 'u2', channel: 'app'})
  expect(joinGroup).not.toHaveBeenCalled()

  // Clears the stranger's invite before the sign-in, so that the join below comes from the link
  // opened after it.
  store.dispatch(resetAllStateAction())
  signIn()
  await open()
  expect(joinGroup).toHaveBeenCalledWith({inviteId: 'i1'})
  expect(mockNavigate).toHaveBeenCalledTimes(1)
  expect(mockNavigate.mock.calls[0]).toMatchObject([
    'BottomTabNavigator',
    {params: {screen: 'Home', params: {groupId: 'g1'}}},
    {pop: true},
  ])
  const {props} = popup().body as ReactElement<{children: string}>
  expect(props.children).toBe("You've joined Swingers.")
  // The referrer stays null because `referralCallback` ignores links for players who are signed
  // in.
  expect(store.getState()).toMatchObject({
    leagues: {g1: group},
    invite: {inviteId: null},
    onboarding: {referredBy: null},
  })
})

test('a full league opens for nobody', async () => {
  signIn()
  const answer = {error: {statusCode: 400, errorCode: 'usr.60'}}
  const {open, popup} = setUp({answer})
  await open()
  expect(popup().body).toContain('Sorry! This league is full.')
  expect(mockNavigate).not.toHaveBeenCalled()
})

test.each([
  ['the league can’t be read', {invite: {groupId: 'g1'}}],
  [
    'the browser had asked for it before',
    {error: {statusCode: 400, errorCode: 'usr.58'}},
  ],
])('who has joined comes home also when %s', async (_, answer) => {
  signIn()
  // No `group` is given, so `getGroup` answers with an empty object and the message has to do
  // without the league's name.
  const {open, popup} = setUp({answer})
  await open()
  const {props} = popup().body as ReactElement<{children: string}>
  expect(props.children).toBe("You've joined the league.")
  expect(mockNavigate).toHaveBeenCalledTimes(1)
})

test('of two invites that come one after the other, each is followed', async () => {
  signIn()
  const {joinGroup} = setUp({answer: {invite: {groupId: 'g1'}}})
  const invites = [{inviteId: 'i1'}, {inviteId: 'i2'}]
  // The store has room for one invite. An `act` of its own for each lets the effects of the first
  // run before the second takes its place.
  for (const invite of invites) {
    act(() => void store.dispatch(setInvite(invite)))
  }
  await waitFor(() => expect(store.getState().invite.inviteId).toBeNull())
  // Compares the whole list of calls, so a repeated, dropped or swapped join would fail.
  expect(joinGroup.mock.calls).toEqual(invites.map(invite => [invite]))
})
