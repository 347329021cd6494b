/*
 * Fills the store by hand, renders the hook together with its board, and checks when a player
 * without an entry may be shown the default balance. Until the store has noted an answer about the
 * entries, their absence proves nothing and the board shows a dash.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {store} from '@app/store'
import {setContests} from '@app/store/slices/contests'
import {addLeague} from '@app/store/slices/leagues'
import {setMatchups} from '@app/store/slices/matchups'
import {
  noteAnswered,
  setCurrentContestId,
  setCurrentLeagueId,
} from '@app/store/slices/ui'
import {setUser} from '@app/store/slices/user'
import {subjects} from '@app/store/subjects'
import {act, render, screen} from '@testing-library/react-native'
import {HeadToHead} from './HeadToHead'
import {useMatchup} from './useMatchup'

const memberOf = (_id: string) => ({_id, displayName: _id, user: {_id}})

/**
 * Stands in for the screen, without its wait for the transition.
 */
function Players() {
  const {sides, total} = useMatchup({
    matchupId: 'm',
    contestId: 'c',
    contestStatus: 'active',
    topScore: 0,
    bottomScore: 0,
  })
  return <HeadToHead avatarSize={40} sides={sides} total={total} />
}

test('an opponent has the whole balance only once it is known that they haven’t played', () => {
  const details = {
    group: {_id: 'g'},
    contest: {_id: 'c'},
    homeMember: memberOf('me'),
    awayMember: memberOf('ann'),
  }
  // In cents, so 100,000 is the $1,000 looked for below. Neither player has an entry in this
  // active tournament.
  const contest = {
    _id: 'c',
    status: 'active',
    contestData: {defaultBalance: 100_000},
  } as const
  store.dispatch(setUser({user: {_id: 'me'}}))
  store.dispatch(setContests({contests: [contest]}))
  store.dispatch(setCurrentContestId({currentContestId: 'c'}))
  store.dispatch(addLeague({league: {_id: 'g', type: 'matchup'}}))
  store.dispatch(setCurrentLeagueId({currentLeagueId: 'g'}))
  store.dispatch(setMatchups({matchups: [{_id: 'm', details}]}))
  render(<Players />, {wrapper: GolfSide})
  expect(screen.queryByText('$1,000')).toBeNull()
  // The store changes outside of any event, so act makes sure the board has rendered again before
  // the next check.
  act(() => {
    store.dispatch(noteAnswered([subjects.entries('c', 'g')]))
  })
  // Once for each player, as the answer covers the entries of the whole league.
  expect(screen.getAllByText('$1,000')).toHaveLength(2)
})
