import {GolfSide} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setEntries, updateEntryScoring} from '@app/store/slices/entries'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {en} from '@app/strings'
import {sleep} from '@platform/async/timing'
import {texts} from '@platform/texts'
import {NavigationContainer} from '@react-navigation/native'
import type {GolfEntry, GolfQuestion} from '@services/shared/records'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {placeWager} from '../questions/placeWager'
import {WagerDesk} from '../wager/WagerDesk'
import {LiveQuestions} from './LiveQuestions'

jest.mock('../questions/placeWager')

/**
 * Question, choice and title share one name, so the name on screen also identifies the recorded
 * wager. The lock time is a minute ahead, so that no question locks during the test.
 */
const question = (name: string) =>
  ({
    _id: name,
    choices: [{_id: name, title: name, choiceData: {odds: {num: 1, denom: 1}}}],
    lockBehavior: {
      details: {
        lockTime: new Date(Date.now() + 60_000).toISOString(),
        answerSeconds: 30,
      },
    },
  }) as GolfQuestion

/**
 * No question has a score yet, so both start out as open.
 */
const entry = {
  _id: 'entry',
  userId: 'ann',
  type: 'wagering',
  groupIds: ['league'],
  scoring: {balance: 500_000, questionScores: {}},
} as unknown as GolfEntry

test('a double tap on SUBMIT doesn’t bet on the question that moves up', async () => {
  texts.load('golf', en)
  store.dispatch(setUser({user: {_id: 'ann'}}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'league'}))
  store.dispatch(setEntries({entries: {entry}}))
  const placed: string[] = []
  // A score object with a wagerScores key isn't empty, even if that key's value is. LiveQuestions
  // therefore counts Birdie as answered and moves Eagle to the top, while the promise that never
  // settles keeps the wager under way.
  jest.mocked(placeWager).mockImplementation(({selection}) => async () => {
    placed.push(selection.questionId)
    const questionScores = {[selection.questionId]: {wagerScores: {}}}
    const scoring = {...entry.scoring, questionScores}
    store.dispatch(
      updateEntryScoring({entryId: 'entry', scoring, entryResult: entry}),
    )
    // The outcome is told later.
    return new Promise(() => {})
  })
  render(
    <GolfSide>
      <NavigationContainer>
        <WagerDesk playView="live">
          <LiveQuestions
            questions={[question('Birdie'), question('Eagle')]}
            type="wagering"
          />
        </WagerDesk>
      </NavigationContainer>
    </GolfSide>,
  )
  // Each press picks the only choice of its question, so both cards show their slider.
  fireEvent.press(screen.getByText('Birdie'))
  fireEvent.press(screen.getByText('Eagle'))
  await act(() => sleep(600))
  // Looks the buttons up anew for each press, as a finger hits whatever is on top by then: after
  // the first wager that is Eagle's.
  const submit = () =>
    act(async () => fireEvent.press(screen.getAllByText('SUBMIT')[0]!))
  await submit()
  await submit()
  // If the second press counted, Eagle would be in the list as well.
  expect(placed).toEqual(['Birdie'])
})
