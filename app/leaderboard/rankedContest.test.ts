/*
 * Runs actions through the root reducer and checks which contest `selectRankedContest` picks once
 * a tournament has ended. The cases share three contests, with `next` as the current one and the
 * player's entry in `last`. They differ only in the league and in whether `next` has a completed
 * pass.
 */
import {type GolfRootState, rootReducer} from '@app/store/rootReducer'
import {setContests} from '@app/store/slices/contests'
import {addEntry} from '@app/store/slices/entries'
import {setLeagues} from '@app/store/slices/leagues'
import {setCurrentContestId, setCurrentLeagueId} from '@app/store/slices/ui'
import type {GolfEntry, Group} from '@services/shared/records'
import {selectRankedContest} from './rankedContest'

const playing = (...regularSeasonSchedule: string[]): Partial<Group> => ({
  type: 'matchup',
  status: 'active',
  details: {contestSchedule: {regularSeasonSchedule}},
})

/**
 * Without `nextPass` the next contest ranks nobody yet. `other` is closed like `last`, but no
 * schedule names it and the player has no entry in it, so it must not be picked.
 */
function rankedAfterTheEnd(league: Partial<Group>, nextPass?: number) {
  const contests = [
    {_id: 'last', status: 'closed', lastCompletedPass: 4} as const,
    {_id: 'other', status: 'closed', scheduled: '2025-01-01'} as const,
    {_id: 'next', status: 'upcoming', lastCompletedPass: nextPass} as const,
  ]
  // Ties the player to the group `entered`: a royale with that `_id` was played, while one that
  // keeps the default `group` has no entry.
  const entry: GolfEntry = {
    _id: 'e',
    type: 'subContest',
    contestId: 'last',
    groupIds: ['entered'],
  }
  // The league is passed under the key `group`, which is also the current league's id, even where
  // a case gives the record itself the `_id` `entered`.
  const steps = [
    addEntry({entry}),
    setContests({contests}),
    setLeagues({leagues: {group: {_id: 'group', ...league}}}),
    setCurrentLeagueId({currentLeagueId: 'group'}),
    setCurrentContestId({currentContestId: 'next'}),
  ]
  // Starting from undefined makes the reducer build its own initial state at the first action.
  const state = steps.reduce<GolfRootState | undefined>(rootReducer, undefined)
  return state && selectRankedContest(state)?._id
}

test.each<[string, Partial<Group>, number | undefined, string]>([
  ['its final standings stay', playing('last', 'next'), undefined, 'last'],
  ['the next one’s come', playing('last', 'next'), 1, 'next'],
  ['who didn’t play has none', playing('next'), undefined, 'next'],
  [
    'a royale keeps its own',
    {_id: 'entered', type: 'subContest', status: 'closed'},
    undefined,
    'last',
  ],
  [
    'a royale keeps its own when the next one’s come, too',
    {_id: 'entered', type: 'subContest', status: 'closed'},
    1,
    'last',
  ],
  [
    'a royale keeps its own before it is closed, too',
    {_id: 'entered', type: 'subContest', status: 'registration'},
    undefined,
    'last',
  ],
  [
    'the next royale has none yet',
    {type: 'subContest', status: 'registration'},
    undefined,
    'next',
  ],
])('after the end of a tournament %s', (_, league, nextPass, expected) => {
  expect(rankedAfterTheEnd(league, nextPass)).toBe(expected)
})
