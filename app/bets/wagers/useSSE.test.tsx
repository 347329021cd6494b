/*
 * Runs the hook against a served backend and counts the update streams open there, through a
 * pause, a resume and an unmount.
 */
import {configureFor, signIn, signOut} from '@app/live/testing/golfSide'
import {pauseLiveUpdates, resumeLiveUpdates} from '@app/loading/liveUpdates'
import {store} from '@app/store'
import {start} from '@platform/async/start'
import {renderHook, waitFor} from '@testing-library/react-native'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {useSSE} from './useSSE'

afterAll(signOut)
const server = servedBackend()
beforeAll(async () => {
  await configureFor(server)
  await signIn(server)
})

const streams = () =>
  server.backend.streams.listening().filter(({kind}) => kind === 'updates')

test('what a screen hears rests in the background and goes on after it', async () => {
  // Made outside the hook's render function, both callbacks keep their identity; new ones on each
  // draw would open the stream again and spoil the counts.
  const callback = () => {}
  const onOpened = jest.fn()
  const screen = renderHook(() =>
    useSSE({callback, onOpened, eventName: 'leaderboardCreatedEvent'}),
  )
  await waitFor(() => expect(streams()).toHaveLength(1))
  await waitFor(() => expect(onOpened).toHaveBeenCalledTimes(1))
  pauseLiveUpdates()
  await waitFor(() => expect(streams()).toHaveLength(0))
  start(store.dispatch(resumeLiveUpdates()))
  await waitFor(() => expect(streams()).toHaveLength(1))
  // The second call shows that resuming reports an opening again, which lets a screen catch up on
  // what it missed.
  await waitFor(() => expect(onOpened).toHaveBeenCalledTimes(2))
  screen.unmount()
  await waitFor(() => expect(streams()).toHaveLength(0))
})
