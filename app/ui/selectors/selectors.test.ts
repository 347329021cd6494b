import {listedLeagues} from '@app/leagues/selector/listedLeagues'
import type {Group, Matchup} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {matchupItems} from './useMatchupChoice'

const group = (_id: string, more: Partial<Group>): Group => ({
  _id,
  type: 'matchup',
  status: 'active',
  groupName: _id,
  ...more,
})

const leagues = keyBy(
  [
    group('plays', {}),
    group('over', {status: 'closed'}),
    group('royale', {type: 'subContest', status: 'registration'}),
    group('standard', {type: 'standard'}),
  ],
  '_id',
)

test.each([
  ['plays', true, ['plays', 'Royale!']],
  ['plays', false, ['plays']],
  ['over', false, ['plays', 'over']],
  ['royale', false, ['plays', 'Royale!']],
])(
  'while %s is current (in the royale: %s)',
  (currentLeagueId, isIn, labels) => {
    const items = listedLeagues({
      leagues,
      alsoId: currentLeagueId,
      entries: isIn
        ? [{_id: 'e', type: 'subContest', groupIds: ['royale']}]
        : [],
      royaleId: 'royale',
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
