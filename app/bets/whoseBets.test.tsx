/*
 * Draws the pick lists and their empty state with the real store and mocked wager requests. The
 * tests steer what the requests answer and when, to check what stays on screen between two
 * answers: picks must not vanish at a scoring, and the empty state must not show once a pick is
 * known.
 */
import {GolfSide, managers} from '@app/live/testing/golfSide'
import {resetAllStateAction, store} from '@app/store'
import {addChoices} from '@app/store/slices/choices'
import {setContests, updateContest} from '@app/store/slices/contests'
import {addEntry} from '@app/store/slices/entries'
import {setHomeRoyaleCards} from '@app/store/slices/homeScreen'
import {addQuestions} from '@app/store/slices/questions'
import {
  beginWager,
  finishWager,
  setCurrentContestId,
  setCurrentLeagueId,
} from '@app/store/slices/ui'
import {eventLogger} from '@platform/eventLogger'
import {session} from '@platform/session'
import {
  createNavigationContainerRef,
  NavigationContainerRefContext,
  type ParamListBase,
} from '@react-navigation/native'
import type {GolfContest, Wager} from '@services/shared/records'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {NoBets} from './NoBets'
import {AllBets, MyBets} from './whoseBets'

/**
 * The bets are given a navigation ref of their own, with no navigator behind it.
 */
const show = (bets: ReactNode) =>
  render(
    <GolfSide>
      <NavigationContainerRefContext value={createNavigationContainerRef()}>
        {bets}
      </NavigationContainerRefContext>
    </GolfSide>,
  )

// No session has begun here, so the player's id falls back to an empty string, and that is what
// the report has to carry.
test('a player whose id is missing is reported', () => {
  const report = jest.spyOn(eventLogger, 'error').mockImplementation()
  show(<MyBets route={{}} />)
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({params: expect.objectContaining({userIds: ['']})}),
  )
})

describe('of the current tournament', () => {
  const contest: GolfContest = {_id: 'c', status: 'active', type: 'wagering'}
  const wager = {_id: 'w', questionId: 'q', choiceId: 'x', amountRisked: 100}
  const {dispatch} = store
  const score = (lastCompletedPass: number) =>
    act(() => {
      // The braces keep act from receiving the dispatched action as a return value.
      dispatch(updateContest({contest: {...contest, lastCompletedPass}}))
    })
  const mock = <Name extends 'getWagersSincePass' | 'getGroupedWagers'>(
    name: Name,
  ) => jest.spyOn(managers.wagerManager, name)

  // The store is shared, so each test starts from a reset one with the contest, league, question
  // and choice set anew.
  beforeEach(() => {
    dispatch(resetAllStateAction())
    dispatch(setContests({contests: [contest]}))
    dispatch(setCurrentContestId({currentContestId: 'c'}))
    dispatch(setCurrentLeagueId({currentLeagueId: 'g'}))
    // Her record is still on its way.
    session.begin({userId: 'ann', accessToken: 'a', refreshToken: 'r'})
    dispatch(addQuestions({questions: [{_id: 'q', title: 'Who wins?'}]}))
    dispatch(addChoices({choices: [{_id: 'x', title: 'Cal'}]}))
  })

  test('the newest picks stay at a scoring until each list has the scored ones', async () => {
    // The wager counts as new only while no pass is completed. Once pass 1 is in, the same request
    // answers with nothing.
    mock('getWagersSincePass').mockImplementation(async ({pass}) => ({
      wagers: pass === 'none' ? [wager] : [],
    }))
    const topWagers = [wager]
    // Requests with user ids, those of MyBets, get the scored wager at once. Those without, from
    // AllBets, never get an answer, so that list has to keep its newest pick.
    mock('getGroupedWagers').mockImplementation(({userIds}) =>
      userIds?.length
        ? Promise.resolve({wagerGroupings: [{questionId: 'q', topWagers}]})
        : new Promise(() => {}),
    )
    show(
      <>
        <MyBets route={{}} />
        <AllBets route={{}} />
      </>,
    )
    // One occurrence for each of the two lists.
    await waitFor(() =>
      expect(screen.getAllByText('Who wins?')).toHaveLength(2),
    )
    score(1)
    await waitFor(() =>
      expect(managers.wagerManager.getWagersSincePass).toHaveBeenCalledWith(
        expect.objectContaining({pass: 1}),
      ),
    )
    // Lets the empty answer for pass 1 be drawn first; otherwise the check below could pass on the
    // old drawing.
    await act(async () => {})
    expect(screen.getAllByText('Who wins?')).toHaveLength(2)
  })

  test('from the first pick on nobody says that there is none', async () => {
    const ask = mock('getWagersSincePass').mockResolvedValue({wagers: []})
    show(<MyBets route={{}} />)
    // The two buttons stand for the empty state in this test.
    expect(await screen.findAllByRole('button')).toHaveLength(2)
    const pick = {choiceId: 'x', amountRisked: 100}
    act(() => void dispatch(beginWager(pick)))
    // A wager being placed is enough to replace the empty state by the loading one, before any
    // list contains it.
    expect(screen.getByLabelText('words.loading')).toBeTruthy()
    act(() => void dispatch(finishWager(pick)))

    let answer = (_: {wagers: Wager[]}) => {}
    const answering = new Promise<{wagers: Wager[]}>(resolve => {
      answer = resolve
    })
    // From here on the request stays open until the test answers it, so the states in between can
    // be seen.
    ask.mockReturnValue(answering)
    // An entry without scoring gives no sign of a pick, so the empty state may stay during the new
    // read.
    const entry = {_id: 'e', userId: 'ann', contestId: 'c', groupIds: ['g']}
    act(() => void dispatch(addEntry({entry})))
    // It is merely read again.
    expect(screen.getAllByRole('button')).toHaveLength(2)
    // Now the entry names wager w, which the list lacks. Loading has to show until the answer
    // brings it.
    const questionScores = {q: {wagerScores: {w: {}}}}
    act(
      () =>
        void dispatch(addEntry({entry: {...entry, scoring: {questionScores}}})),
    )
    expect(screen.getByLabelText('words.loading')).toBeTruthy()
    await act(async () => answer({wagers: [wager]}))
    expect(screen.getByText('Who wins?')).toBeTruthy()
  })
})

test('whoever is in two royales goes on to play in the one whose picks are open', () => {
  // Both royales offer to play, and weekdays comes first. Taking simply the first card would
  // switch the league, which the last check would notice.
  const homeRoyaleCards = ['weekdays', 'weekend'].map(groupId => ({
    groupId,
    royaleCenterButtonActionVariant: 'goToPlay' as const,
  }))
  const {dispatch, getState} = store
  dispatch(setHomeRoyaleCards({HomeRoyaleControl: {homeRoyaleCards}}))
  dispatch(setCurrentLeagueId({currentLeagueId: 'weekend'}))
  const place = createNavigationContainerRef<ParamListBase>()
  // Stubbed because the ref isn't attached to any navigator.
  jest.spyOn(place, 'navigate').mockImplementation(() => {})
  render(
    <GolfSide>
      <NavigationContainerRefContext value={place}>
        <NoBets />
      </NavigationContainerRefContext>
    </GolfSide>,
  )
  fireEvent.press(screen.getAllByRole('button')[1]!)
  expect(getState().ui.currentLeagueId).toBe('weekend')
})
