/*
 * Checks the order and the labels of two pickers, for leagues and for matchups. Both are tested
 * through the plain functions that build their items, so neither a store nor a drawn component is
 * needed.
 */
import {listedLeagues} from '@app/leagues/selector/listedLeagues'
import type {Group, Matchup} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {matchupItems} from './useMatchupChoice'

/**
 * An active matchup league unless `more` says otherwise; it is spread last and so replaces the
 * defaults.
 */
const group = (_id: string, more: Partial<Group>): Group => ({
  _id,
  type: 'matchup',
  status: 'active',
  groupName: _id,
  ...more,
})

const leagues = keyBy(
  [
    group('Weekdays', {type: 'subContest'}),
    group('Weekend', {type: 'subContest'}),
    group('Last week', {type: 'subContest', status: 'closed'}),
    group('plays', {}),
    group('over', {status: 'closed'}),
  ],
  '_id',
)

// In these rows the current league is listed even if the player isn't in it. A lone active
// `subContest` goes by the royale title, two go by their own names, and the closed "Last week"
// keeps its name.
test.each([
  ['plays', ['plays', 'Weekdays'], ['plays', 'Royale!']],
  ['over', ['plays'], ['plays', 'over']],
  ['Weekend', ['plays'], ['plays', 'Royale!']],
  ['Weekend', ['plays', 'Weekdays'], ['plays', 'Weekdays', 'Weekend']],
  ['Last week', ['plays'], ['plays', 'Last week']],
])(
  'while %s is current, and the player is in %s',
  (currentId, playing, labels) => {
    const items = listedLeagues({
      leagues,
      playing,
      currentId,
      royaleTitle: 'Royale!',
    })
    expect(Object.values(items).map(({label}) => label)).toEqual(labels)
  },
)

test('the player’s own matchup comes first, and a bye has one name', () => {
  const member = (name: string) => ({
    _id: name,
    displayName: name,
    user: {_id: name},
  })
  // The bye stands first here, so the expected order can't come from the input alone.
  const matchups: Matchup[] = [
    {_id: 'bye', details: {homeMember: member('Ann')}},
    {
      _id: 'own',
      details: {homeMember: member('Ben'), awayMember: member('Me')},
    },
  ]
  const items = matchupItems(keyBy(matchups, '_id'), 'Me')
  expect(Object.values(items).map(item => item.matchupLabel)).toEqual([
    'Ben vs Me',
    'Ann',
  ])
})
