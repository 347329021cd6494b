/*
 * Checks how one wager becomes a row, or none, starting from a base case that the tests change in
 * one place. `rowsOf` builds a won pick on Ann against Ben, with 1000 cents at 3 to 2 and a score
 * of 1500, and lays the given parts over it. Only Ann is among the players, so a pick on Ben has
 * to use the question's picture.
 */
import type {
  GolfChoice,
  GolfQuestion,
  Wager,
  WagerScore,
} from '@services/shared/records'
import {renderSelectionList} from './renderSelectionList'

/**
 * A text is the last part of its key followed by the values of its options, so
 * `questionComponent.wager` with $10 reads `wager $10`. A blank value still adds its space, which
 * can leave two in a row.
 */
const i18n = {
  t: (key: string, options: object = {}) =>
    [key.split('.').at(-1), ...Object.values(options)].join(' ').trim(),
}

function rowsOf({
  wager,
  question,
  scored = {wagerResult: 'won', score: 1500},
}: {
  wager?: Partial<Wager>
  question?: Partial<GolfQuestion>
  scored?: WagerScore
}) {
  const choice = (_id: string, title: string): GolfChoice => ({
    _id,
    title,
    choiceData: {playerId: _id},
  })
  return renderSelectionList({
    entry: {
      _id: 'e',
      scoring: {questionScores: {q: {wagerScores: {w: scored}}}},
    },
    questions: {
      q: {
        _id: 'q',
        type: 'matchupWagering',
        choiceIds: ['a', 'b'],
        ...question,
      },
    },
    choices: {a: choice('a', 'Ann'), b: choice('b', 'Ben')},
    wagers: [
      {
        _id: 'w',
        questionId: 'q',
        choiceId: 'a',
        amountRisked: 1000,
        odds: {num: 3, denom: 2},
        ...wager,
      },
    ],
    players: {a: {_id: 'a'}},
    config: {
      defaults: {
        urls: {playerImages: 'https://p.test', media: 'https://m.test'},
      },
    },
    i18n,
  })
}

test('a settled pick against another golfer', () => {
  const extendedFields = {roundIndex: 2}
  // Odds of 3 to 2 win 150 on 100, hence +150. The 1000 cents at stake read as $10, and the score
  // of 1500 as $15.
  expect(rowsOf({question: {extendedFields}})).toEqual([
    expect.objectContaining({
      title: 'Ann',
      subtitle: 'matchup Ben  round 2',
      odds: '+150',
      amount: 'wager $10',
      outcome: 'won $15',
      picture: 'https://p.test/a.png',
    }),
  ])
})

// The push has a score of 0 and the open wager none at all, and both drop out by the same check.
// The unknown question already fails for want of a score, as scores are filed by question.
test.each([
  ['without odds', {wager: {odds: undefined}}],
  ['that gave and took nothing', {scored: {wagerResult: 'push', score: 0}}],
  ['that is still open', {scored: {}}],
  ['without a stake', {wager: {amountRisked: 0}}],
  ['on the only choice', {question: {choiceIds: ['a']}}],
  ['on an unknown question', {wager: {questionId: 'x'}}],
] as const)('a wager %s is left out', (_, given) => {
  expect(rowsOf(given as Parameters<typeof rowsOf>[0])).toEqual([])
})

test.each([
  ['/players/b.png', 'https://m.test/players/b.png'],
  ['/questions/b.png', undefined],
])('without a known golfer, the question’s picture %s', (path, picture) => {
  // The picture's path has to contain `/players/` to be used; the other path leaves the row
  // without a picture of its own, but doesn't drop the row.
  const question = {extendedFields: {image: {path}}}
  const [row] = rowsOf({wager: {choiceId: 'b'}, question})
  expect(row?.picture).toBe(picture)
})
