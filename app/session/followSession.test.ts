/*
 * Puts a player's traces in place before each case (Redux user and invite, an opened link, a
 * cached read, a modal, a popup), changes the session in one of three ways and checks what is
 * left. The changes reach the app through followSession, which is called once for the module, so
 * the cases share its listeners, the stores and the managers. The cached configuration has to
 * outlive each change.
 */
import {openedLink} from '@app/links/openedLink'
import {popup} from '@app/root/popupOverlay'
import {store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {showGolf} from '@dfs/navigation/golfRoot'
import {type Layout, Navigation} from '@platform/navigation'
import {readsClient} from '@platform/reads/client'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {createManagers} from '@services/registry/createManagers'
import {followSession} from './followSession'

texts.load('golf', en)
const managers = createManagers()
followSession()
afterAll(() => managers.analyticsManager.clearHeartbeat())

const of = (userId: string) => ({
  userId,
  accessToken: `${userId}-a`,
  refreshToken: `${userId}-r`,
})
const LINK = 'vaskpelto://joinLeague'
const MODAL: Layout = {
  stack: {id: 'section', children: [{name: 'PeltoFTPRoot'}]},
}

beforeEach(async () => {
  Navigation.registerComponent('PeltoFTPRoot', () => () => null)
  showGolf()
  // Must come before the rest is put in place: a change from another player runs forgetPlayer,
  // which would wipe it.
  session.begin(of('ann'))
  store.dispatch(setUser({user: {_id: 'ann'}}))
  openedLink.waitFor(LINK)
  store.dispatch(setInvite({inviteId: 'i1'}))
  managers.cacheManager.set({key: 'config', value: 'stays'})
  await readsClient.fetchQuery({
    queryKey: ['ann'],
    // forgetPlayer removes only reads that have a queryFn, so this one has to carry it.
    queryFn: () => 'hers',
    gcTime: 60_000,
  })
  await Navigation.showModal(MODAL)
  popup.togglePopup(true, {title: 'Close your account?'})
})

// The third column is the popup's title afterwards, the last the invite that is kept, which also
// decides whether the link is.
test.each([
  ['leaves', () => session.end(), undefined, null],
  // Whoever logs in next joins the league that the link was for.
  ['loses the session', () => session.lose(), 'You were signed out', 'i1'],
  [
    'makes way for another one',
    () => session.begin(of('ben')),
    undefined,
    null,
  ],
])(
  'when a player %s, nothing of theirs is left',
  async (_, change, title, inviteId) => {
    await change()
    expect(store.getState()).toMatchObject({
      user: {userId: null},
      invite: {inviteId},
    })
    expect(openedLink.now()?.url).toBe(inviteId ? LINK : undefined)
    expect(readsClient.getQueryData(['ann'])).toBeUndefined()
    expect(managers.cacheManager.get({key: 'config'})).toBe('stays')
    expect(Navigation.isOpen('section')).toBe(false)
    const {visible, content} = popup.current()
    // A closed popup counts as no title, whatever content it still holds.
    expect(visible ? content.title : undefined).toBe(title)
  },
)
