/*
 * Presses a button that calls joinLeague against a locally served backend, and checks what the
 * popup then tells the player. Each test goes through open, which loads the texts, points the app
 * at the server and signs in before it renders, because the press follows at once. The server is
 * shared, and its faults decide which answers get lost.
 */
import {configureFor, GolfSide, signIn} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {PeltoPopup} from '@app/ui/PeltoPopup'
import {texts} from '@platform/texts'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {servedBackend} from '../../../local-backend/testing/servedBackend'
import {useJoinLeague} from './useJoinLeague'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // A navigate that does nothing is enough: the tests look at the popup, not at where the player
  // lands.
  useNavigation: () => ({navigate: () => {}}),
}))
jest.mock('@platform/async/timing', () => ({
  ...jest.requireActual('@platform/async/timing'),
  // Waits that go through sleep end at once instead of in real time.
  sleep: async () => {},
}))

const server = servedBackend()

function Invite({inviteId}: {inviteId: string}) {
  const {joinLeague} = useJoinLeague()
  // Nobody awaits the promise of joinLeague here, so the tests wait for its popup with findByText.
  return <Text onPress={() => joinLeague({inviteId})}>Join</Text>
}

/** In an app that has just been opened: nothing is stored yet. */
async function open(inviteId: string): Promise<void> {
  texts.load('golf', en)
  await configureFor(server)
  await signIn(server)
  render(
    <GolfSide>
      <Invite inviteId={inviteId} />
      <PeltoPopup />
    </GolfSide>,
  )
  fireEvent.press(screen.getByText('Join'))
}

test('who opens an invite to their own league hears that they are in it', async () => {
  await open('invite-league-fairway')
  expect(await screen.findByText(/already in this league/)).toBeTruthy()
})

test('who has joined unheard, and tries again, has joined', async () => {
  const {faults} = server.backend
  const path = '/api/*/users/invites'
  // The accept does its work and then answers 502, once. With the invites failing as well, the
  // first press can only end in the message about the connection. After the faults are cleared,
  // the second press must report a join, not that the player was already in.
  faults.add({path: `${path}/accept`, status: 502, afterWork: true, times: 1})
  faults.add({path, status: 502, times: 0})
  await open('invite-league-backnine')
  expect(await screen.findByText(/issue connecting/)).toBeTruthy()
  faults.clear()
  fireEvent.press(screen.getByText('Join'))
  expect(await screen.findByText("You've joined Back Nine.")).toBeTruthy()
})
