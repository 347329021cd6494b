/*
 * Checks how groups are narrowed and flattened into rows, how chosen games lapse, and when a lock
 * time is counted down. The table tests run chooseGroups and sectionRows together and compare only
 * ids, so they fix which rows come out and in what order.
 */
import type {QuestionGroup} from '@dfs/services/clientBackend/multiLine'
import {isCountedDown} from './isCountedDown'
import {chooseGroups, gamesStillThere, sectionRows} from './sectionRows'

const question = (_id: string, ...searchTerms: string[]) => ({
  _id,
  qT: {k: ['title']},
  c: [],
  pci: 0,
  searchTerms,
})
const ann = {
  qgI: '',
  gameId: 'g1',
  playerId: 'ann',
  searchTerms: ['Ann Example'],
  q: [question('ann-points', 'points'), question('ann-assists', 'assists')],
}
const bob = {
  qgI: '',
  gameId: 'g2',
  playerId: 'bob',
  q: [question('bob-points', 'Points'), question('bob-steals')],
}
/**
 * Without `q` at all: such a group still yields its header, and no questions.
 */
const bare = {qgI: '', gameId: 'g2', playerId: 'bare'} as QuestionGroup

const idsOf = (games: string[], searchTerm: string) =>
  sectionRows(
    chooseGroups([ann, bob, bare], {games: new Set(games), searchTerm}),
  ).map(row =>
    row.type === 'question' ? row.question._id : row.section.playerId,
  )
const all = [
  ...['ann', 'ann-points', 'ann-assists'],
  ...['bob', 'bob-points', 'bob-steals', 'bare'],
]

// "an" is in Ann's name but too short to filter, so everything stays. "point" finds "Points" in
// spite of its capital and leaves each player just the matching question. A chosen game g1
// outweighs the search for "bob".
test.each([
  ['everything', [], '', all],
  ['a term that is still short', [], 'an', all],
  ['a player, with all questions', [], 'ANN', all.slice(0, 3)],
  ['a statistic', [], 'point', ['ann', 'ann-points', 'bob', 'bob-points']],
  ['one beside stray blanks', [], ' ann  example ', all.slice(0, 3)],
  ['nobody', [], 'zebra', []],
  ['a game, whatever was searched for', ['g1'], 'bob', all.slice(0, 3)],
])('%s', (_, games, searchTerm, ids) => {
  expect(idsOf(games, searchTerm)).toEqual(ids)
})

// Two headers and two questions make four keys. The headers differ only by the id of their first
// question.
test('two promotions of one player are two groups', () => {
  const promotions = ann.q.map(one => ({...ann, q: [one]}))
  const keys = sectionRows(promotions).map(({key}) => key)
  expect(new Set(keys).size).toBe(4)
})

test('a chosen game that has left no longer hides the others', () => {
  const [g2, g3] = [{gameId: 'g2'}, {gameId: 'g3'}]
  const chosen = new Set(['g1', 'g2'])
  expect([...gamesStillThere(chosen, [g2, g3])]).toEqual(['g2'])
  expect(gamesStillThere(chosen, [g2]).size).toBe(0)
  expect(gamesStillThere(chosen, undefined).size).toBe(0)
})

/**
 * Five hours is the border: one second less is counted down, exactly five hours is not.
 */
const now = Date.parse('2030-01-01T12:00:00Z')
test.each([
  ['2030-01-01T16:59:59Z', true],
  ['2030-01-01T17:00:00Z', false],
  ['2029-12-31T00:00:00Z', true],
  [undefined, false],
])('a lock at %s is counted down: %s', (moment, isCounted) => {
  expect(isCountedDown(moment, now)).toBe(isCounted)
})
