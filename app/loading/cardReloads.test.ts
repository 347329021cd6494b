/*
 * Changes the current contest between the start of a delayed read and its request, then looks at
 * which cards arrive.
 */
import {configureFor, signIn} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setCurrentContestId} from '@app/store/slices/ui'
import {readSoon} from '@platform/reads'
import {servedBackend} from '../../local-backend/testing/servedBackend'
import {royaleCards} from './cardReloads'

const server = servedBackend()

test('an event just before the end of a tournament doesn’t bring its royales back', async () => {
  await configureFor(server)
  await signIn(server)
  store.dispatch(setCurrentContestId({currentContestId: 'golf-6'}))
  // The key is made with golf-6, but the id is read again when the request goes out, which is
  // after the switch below.
  const reading = readSoon(royaleCards())
  store.dispatch(setCurrentContestId({currentContestId: 'golf-7'}))
  await reading
  const {royaleCards: cards} = store.getState().homeScreen.homeRoyaleControl
  expect(cards[0]?.groupId).toBe('royale-7-1')
})
