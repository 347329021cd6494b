/*
 * Checks how the search term and the chosen games narrow the players, and that chosen games win
 * over the term.
 */
import {filterQuestions} from './filterQuestions'

/**
 * The last player has no search terms, so the filter must cope with their absence.
 */
const questions = [
  {_id: 'ann', gameId: 'g1', searchTerms: ['Ann Example', 'Ridge']},
  {_id: 'bob', gameId: 'g2', searchTerms: ['Bob Sample']},
  {_id: 'cid', gameId: 'g2'},
]
/**
 * An empty set means that no game is chosen, which lets the search term count.
 */
const none = new Set<string>()

test.each([
  ['all for two letters', none, 'an', ['ann', 'bob', 'cid']],
  ['who matches from the third letter on', none, 'ANN', ['ann']],
  ['nobody', none, 'zoe', []],
  [
    'the chosen game, whatever is typed',
    new Set(['g2']),
    'ann',
    ['bob', 'cid'],
  ],
])('a squad page shows %s', (_, games, searchTerm, expected) => {
  const shown = filterQuestions(questions, {games, searchTerm})
  expect(shown.map(({_id}) => _id)).toEqual(expected)
})
