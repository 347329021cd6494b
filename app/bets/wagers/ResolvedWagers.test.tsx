/*
 * Draws the settled wagers against the real store, with the managers' calls mocked. The tests
 * cover a new scoring, a contest that has to be fetched first, and a failed read of the names.
 * Each test uses choice names of its own, because what was dispatched earlier may still be in the
 * store.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {addChoices} from '@app/store/slices/choices'
import {setContests} from '@app/store/slices/contests'
import {setPlayers} from '@app/store/slices/players'
import {addQuestions} from '@app/store/slices/questions'
import {en} from '@app/strings'
import {texts} from '@platform/texts'
import type {Wager} from '@services/shared/records'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ResolvedWagers} from './ResolvedWagers'

/**
 * Puts contest c in the store with the given last pass; calling it again with a higher number
 * plays a new scoring.
 */
const score = (lastCompletedPass: number) =>
  store.dispatch(
    setContests({
      contests: [
        {_id: 'c', status: 'active', type: 'wagering', lastCompletedPass},
      ],
    }),
  )
/**
 * The choice's name makes the wager's id too, so two wagers on different choices stay apart when
 * duplicates are removed.
 */
const wager = (choiceId: string): Wager => ({
  _id: `on ${choiceId}`,
  questionId: 'q',
  choiceId,
  amountRisked: 100,
  wagerScore: {wagerResult: 'won', score: 100},
})

beforeEach(() => {
  texts.load('golf', en)
  score(1)
  store.dispatch(addQuestions({questions: [{_id: 'q', title: 'Who wins?'}]}))
  store.dispatch(setPlayers({players: {p: {_id: 'p'}}}))
})

test('a pick that has just been settled joins the results', async () => {
  const choices = ['Ann', 'Ben'].map(name => ({_id: name, title: name}))
  store.dispatch(addChoices({choices}))
  // Pass 1 answers with Ann alone, any other pass with Ben and Ann. Ben can therefore appear only
  // if the list is read again with the new pass.
  jest
    .spyOn(managers.wagerManager, 'getCompletedWagers')
    .mockImplementation(async ({pass}) => ({
      wagers: pass === 1 ? [wager('Ann')] : [wager('Ben'), wager('Ann')],
    }))

  render(
    <GolfSide>
      <ResolvedWagers contestId="c" groupId="g" userId="u" />
    </GolfSide>,
  )
  expect(await screen.findByText('Ann')).toBeTruthy()
  act(() => void score(2))
  expect(await screen.findByText('Ben')).toBeTruthy()
})

test('the results of a tournament that is over come once it is known', async () => {
  const defaults = {urls: {graphql: 'https://graph.test'}}
  jest
    .spyOn(managers.configManager, 'getCurrentConfig')
    .mockReturnValue({defaults})
  // The promise's resolver is kept outside, so the test decides when the contest arrives and can
  // look at the loading state before that.
  let answer = (_: object) => {}
  jest.spyOn(managers.networkingManager, 'graphQL').mockReturnValue(
    new Promise(resolve => {
      answer = resolve
    }),
  )
  jest
    .spyOn(managers.wagerManager, 'getCompletedWagers')
    .mockResolvedValue({wagers: [wager('Dan')]})
  store.dispatch(addChoices({choices: [{_id: 'Dan', title: 'Dan'}]}))
  render(
    <GolfSide>
      <ResolvedWagers contestId="past" groupId="g" userId="u" />
    </GolfSide>,
  )
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  const past = {_id: 'past', type: 'wagering', lastCompletedPass: 4}
  answer({data: {contests: [past]}})
  expect(await screen.findByText('Dan')).toBeTruthy()
})

test('picks that can’t be named are asked about again when the player says so', async () => {
  jest
    .spyOn(managers.wagerManager, 'getCompletedWagers')
    .mockResolvedValue({wagers: [wager('Cal')]})
  // The first request fails and later ones succeed. Without its choice the row has no title and is
  // dropped, which leaves the button to try again.
  jest
    .spyOn(managers.choiceManager, 'getChoices')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({choices: [{_id: 'Cal', title: 'Cal'}]})
  render(
    <GolfSide>
      <ResolvedWagers contestId="c" groupId="g" userId="u" />
    </GolfSide>,
  )
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}))
  expect(await screen.findByText('Cal')).toBeTruthy()
})
