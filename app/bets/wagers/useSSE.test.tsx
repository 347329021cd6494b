import {configureFor, signIn, signOut} from '@app/live/testing/golfSide'
import {pauseLiveUpdates, resumeLiveUpdates} from '@app/loading/liveUpdates'
import {store} from '@app/store'
import {start} from '@platform/async/start'
import {renderHook, waitFor} from '@testing-library/react-native'
import {type RunningBackend, startBackend} from '../../../local-backend/server'
import {useSSE} from './useSSE'

let server: RunningBackend
beforeAll(async () => {
  server = await startBackend({port: 0})
  await configureFor(server)
  await signIn(server)
})
afterAll(async () => {
  await signOut()
  await server.close()
})

const streams = () =>
  server.backend.streams.listening().filter(({kind}) => kind === 'updates')

test('what a screen hears rests in the background and goes on after it', async () => {
  const callback = () => {}
  const screen = renderHook(() =>
    useSSE({callback, eventName: 'leaderboardCreatedEvent'}),
  )
  await waitFor(() => expect(streams()).toHaveLength(1))
  pauseLiveUpdates()
  await waitFor(() => expect(streams()).toHaveLength(0))
  start(store.dispatch(resumeLiveUpdates()))
  await waitFor(() => expect(streams()).toHaveLength(1))
  screen.unmount()
  await waitFor(() => expect(streams()).toHaveLength(0))
})
