import {GolfSide, managers} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {session} from '@platform/session'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import * as device from 'expo-clipboard'
import {JoinLeague} from './JoinLeague'

jest.mock('expo-clipboard')

beforeAll(() => {
  texts.load('golf', en)
  session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
})

test('what was copied is read on the press alone, and sent if it may be a code', async () => {
  jest.mocked(device.hasStringAsync).mockResolvedValue(true)
  const read = jest.mocked(device.getStringAsync)
  const join = jest
    .spyOn(managers.userManager, 'joinGroup')
    .mockResolvedValue({error: {statusCode: 404}} as never)
  render(
    <GolfSide>
      <NavigationContainer>
        <JoinLeague />
      </NavigationContainer>
    </GolfSide>,
  )
  const paste = await screen.findByText('Copy from clipboard')
  expect(read).not.toHaveBeenCalled()

  for (const copied of ['my secret', 'Join 123456']) {
    read.mockResolvedValueOnce(copied)
    await act(async () => fireEvent.press(paste))
  }
  await waitFor(() =>
    expect(join.mock.calls).toEqual([[{code: 'Join 123456'}]]),
  )
})
