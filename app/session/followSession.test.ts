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
const MODAL: Layout = {
  stack: {id: 'section', children: [{name: 'PeltoFTPRoot'}]},
}

beforeEach(async () => {
  Navigation.registerComponent('PeltoFTPRoot', () => () => null)
  showGolf()
  session.begin(of('ann'))
  store.dispatch(setUser({user: {_id: 'ann'}}))
  store.dispatch(setInvite({inviteId: 'ann’s'}))
  managers.cacheManager.set({key: 'config', value: 'stays'})
  await readsClient.fetchQuery({
    queryKey: ['ann'],
    queryFn: () => 'hers',
    gcTime: 60_000,
  })
  await Navigation.showModal(MODAL)
  popup.togglePopup(true, {title: 'Close your account?'})
})

test.each([
  ['leaves', () => session.end(), undefined],
  ['loses the session', () => session.lose(), 'You were signed out'],
  ['makes way for another one', () => session.begin(of('ben')), undefined],
])('when a player %s, nothing of theirs is left', async (_, change, title) => {
  await change()
  expect(store.getState()).toMatchObject({
    user: {userId: null},
    invite: {inviteId: expect.not.stringContaining('ann')},
  })
  expect(readsClient.getQueryData(['ann'])).toBeUndefined()
  expect(managers.cacheManager.get({key: 'config'})).toBe('stays')
  expect(Navigation.isOpen('section')).toBe(false)
  const {visible, content} = popup.current()
  expect(visible ? content.title : undefined).toBe(title)
})
