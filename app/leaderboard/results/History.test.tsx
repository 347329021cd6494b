/*
 * Renders the history over mocked managers and checks that a page whose wagers all drop out
 * doesn't end the paging. Three pages are served: ten wagers on Ann, ten canceled ones and one on
 * Ben. A single scroll to the end has to be enough to reach Ben, since the screen itself must ask
 * for the third page.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setPlayers} from '@app/store/slices/players'
import type {GolfEntry, Wager} from '@services/shared/records'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {History} from './History'

const A_PAGE = 10
const wagersOn = (choiceId: string, count = A_PAGE): Wager[] =>
  Array.from({length: count}, (_, at) => ({
    _id: `${choiceId} ${at}`,
    questionId: 'q',
    choiceId,
    amountRisked: 100,
    odds: {num: 1, denom: 1},
  }))
const pages = [wagersOn('Ann'), wagersOn('canceled'), wagersOn('Ben', 1)]

/**
 * A score of 0 makes `renderSelectionList` drop a wager, so the ten canceled ones give no rows
 * although their result says won.
 */
const scores = pages.flat().map(({_id, choiceId}) => {
  const isCanceled = choiceId === 'canceled'
  return [_id, {score: isCanceled ? 0 : 100, wagerResult: 'won' as const}]
})
const entry: GolfEntry = {
  _id: 'e',
  scoring: {questionScores: {q: {wagerScores: Object.fromEntries(scores)}}},
}

test('a page that shows nothing is followed by the next one', async () => {
  // Pages are asked for from 1 while the array starts at 0, and a page past the third comes back
  // empty.
  const {entriesManager, wagerManager, contestManager} = managers
  store.dispatch(setPlayers({players: {p: {_id: 'p'}}}))
  jest.spyOn(entriesManager, 'getEntry').mockResolvedValue({entry})
  jest
    .spyOn(wagerManager, 'getWagersForEntry')
    .mockImplementation(async ({page}) => ({
      wagers: pages[(page ?? 1) - 1] ?? [],
    }))
  const names = ['Ann', 'canceled', 'Ben']
  jest.spyOn(contestManager, 'getQuestions').mockResolvedValue({
    questions: [{_id: 'q', title: 'Who wins?', choiceIds: names}],
  })
  jest.spyOn(contestManager, 'getChoices').mockResolvedValue({
    choices: names.map(name => ({_id: name, title: name})),
  })

  const params = {entryId: 'e', contestId: 'c'}
  render(
    <GolfSide>
      <History route={{params}} />
    </GolfSide>,
  )
  // The event starts at a text inside a row and is handled by the nearest parent with an
  // `onEndReached`, which is the list.
  const [first] = await screen.findAllByText('Ann')
  fireEvent(first!, 'endReached')
  expect(await screen.findByText('Ben')).toBeTruthy()
})
