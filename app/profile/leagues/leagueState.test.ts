/*
 * Runs leagueState through a table of statuses, member lists and roles. Text and count are joined
 * into one string so that a row can expect both at once, as in "playersNeeded 1"; a missing count
 * is filtered out.
 */
import {UNKNOWN, type Unknown} from '@app/store/known/unknown'
import type {Group} from '@services/shared/records'
import {leagueState} from './leagueState'

/**
 * Only the lengths matter. Against the league's minUsers of 6, five members leave one place free
 * and six leave none.
 */
const five = Array.from({length: 5})
const six = Array.from({length: 6})

test.each<
  [string, Group['status'], unknown[] | Unknown, boolean, string | undefined]
>([
  ['one place is free', 'registration', five, true, 'playersNeeded 1'],
  ['its manager can start it', 'registration', six, true, 'readyToStart'],
  ['another has to start it', 'registration', six, false, 'leagueFull'],
  ['its members are unknown', 'registration', UNKNOWN, true, undefined],
  ['it plays', 'active', UNKNOWN, false, 'userInLeague'],
  ['it is over', 'seasonCompleted', UNKNOWN, false, 'seasonCompleted'],
])('%s', (_, status, members, isManager, expected) => {
  const league: Group = {
    _id: 'g',
    type: 'matchup',
    status,
    manager: 'ann',
    registrationSettings: {minUsers: 6},
  }
  const state = leagueState({
    league,
    members,
    userId: isManager ? 'ann' : 'ben',
    isOn: true,
  })
  // An undefined state passes through as undefined instead of becoming an empty string, which is
  // what the row with unknown members expects.
  expect(state && [state.text, state.count].filter(Boolean).join(' ')).toBe(
    expected,
  )
})
