/*
 * Checks that a change is kept only when the server accepts it, and that a failure without a
 * connection is explained as such. Both tests run the hook inside GolfSide, which gives it the
 * surroundings it needs.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {network} from '@platform/network'
import {texts} from '@platform/texts'
import {usePopupState} from '@services/popup/PopupProvider'
import type {GolfServiceResult} from '@services/shared/results'
import {act, renderHook} from '@testing-library/react-native'
import {useLeagueChange} from './useLeagueChange'

// An empty result counts as accepted. A refusal resolves with an error, whereas a lost answer
// rejects; both must end in false.
test.each<[string, () => Promise<GolfServiceResult>, boolean]>([
  ['has taken', async () => ({}), true],
  ['refuses', async () => ({error: {errorCode: 'group.1'}}), false],
  ['doesn’t answer', () => Promise.reject(new Error('lost')), false],
])('a change of a league that the server %s', async (_, send, isKept) => {
  const keep = jest.fn()
  const {result} = renderHook(useLeagueChange, {wrapper: GolfSide})
  expect(await act(() => result.current(send, keep))).toBe(isKept)
  expect(keep).toHaveBeenCalledTimes(isKept ? 1 : 0)
})

test('what can’t be sent offline names the connection', async () => {
  texts.load('golf', en)
  // With the network reported as down, the rejected request below has to produce the text about
  // the connection.
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: false})
  const {result} = renderHook(
    () => ({change: useLeagueChange(), popup: usePopupState()}),
    {wrapper: GolfSide},
  )
  const send = () => Promise.reject(new Error('lost'))
  await act(() => result.current.change(send, () => {}))
  expect(result.current.popup.content.body).toMatch('issue connecting')
})
