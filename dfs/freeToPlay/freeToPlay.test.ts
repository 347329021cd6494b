/*
 * Checks the pure helpers behind the two free contests: how many perfect scores a jackpot takes,
 * how saved and typed scores merge, and which question comes next.
 */
import {perfectScores} from './gameScore/perfectScores'
import {scoresOf} from './gameScore/scores'
import {answersOf, makeSteps, nextOpen} from './multiSport/steps'

const questionScoring = {exactScore: 5, outcome: 3}

// A perfect score earns 5 + 3 = 8 points, so 24 points take three and 25 take four. Without a
// minimum, a scoring or points for an exact score, all six games are needed.
test.each([
  [25, questionScoring, 4],
  [24, questionScoring, 3],
  [undefined, questionScoring, 6],
  [25, undefined, 6],
  [25, {exactScore: 0, outcome: 3}, 6],
])('a jackpot at %s points with %o takes %i perfect scores', (...given) => {
  const [minEligibleScore, scoring, count] = given
  expect(
    perfectScores({
      minEligibleScore,
      questionScoring: scoring,
      numberOfQuestions: 6,
    }),
  ).toBe(count)
})

test('a game that an entry leaves out starts at 0-0', () => {
  const game = {homeTeam: {_id: 'h'}, awayTeam: {_id: 'a'}}
  const questions = [
    {_id: 'one', game},
    {_id: 'two', game},
  ]
  const contest = {questions} as Parameters<typeof scoresOf>[0]
  // Typed scores go over saved ones team by team: 4 replaces the saved 3, while the other team
  // keeps its 1.
  expect(scoresOf(contest, {one: {h: 3, a: 1}}, {one: {h: 4}})).toEqual({
    one: {h: 4, a: 1},
    two: {h: 0, a: 0},
  })
})

test('a game that lacks a team costs no other game its score', () => {
  const teams = {homeTeam: {_id: 'h'}, awayTeam: {_id: 'a'}}
  const questions = [
    {_id: 'whole', game: teams},
    {_id: 'half', game: {homeTeam: teams.homeTeam}},
    {_id: 'bare'},
  ]
  const contest = {questions} as Parameters<typeof scoresOf>[0]
  expect(scoresOf(contest)).toEqual({
    whole: {h: 0, a: 0},
    half: {h: 0},
    bare: {},
  })
})

test('the next question is the first open one, but never the one just answered', () => {
  const questions = ['a', 'b', 'c'].map(_id => ({_id}))
  const contest = {questions} as Parameters<typeof makeSteps>[0]
  const next = (ids: string[], skip?: number) => {
    const answers = Object.fromEntries(ids.map(id => [id, {choiceId: id}]))
    return nextOpen(makeSteps(contest, answers), skip)
  }
  // With nothing answered, skipping index 2 gives 0 and skipping 0 gives 1. When the skipped
  // question is the only open one, the result is -1.
  expect([next([], 2), next([], 0), next(['a', 'b'], 2)]).toEqual([0, 1, -1])
})

test('a zero is an answer, an emptied field is none', () => {
  const answers = {a: {choiceValue: '0'}}
  expect(answersOf(undefined, answers)).toEqual(answers)
  // The emptied field also removes the saved answer rather than letting it show through.
  expect(answersOf(answers, {a: {choiceValue: ''}})).toEqual({})
})
