/*
 * Fixes the rules of picking as tables: the leg limit, what a press does, which payout tables are
 * valid, the wheel's range, which picks drop out and what makes an entry. The functions are called
 * with plain objects, without a store or a service.
 */
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import {legLimit} from './legLimit'
import {isValidMultiplier, prizeDataFrom} from './multiLineQuote'
import {pickEmQualifiers} from './pickEmQualifiers'
import {checkPicks} from './pickValidity'
import {planPick} from './planPick'

const limits = (maxLegsPerPrizeType: object, maxLegs?: number) => ({
  contestData: {maxLegsPerPrizeType},
  maxLegs,
})

// A limit for the prize type asked for wins. With no type given, the default limit is used, then
// the wheel's own, then the contest's `maxLegs`, and finally 0.
test.each<[object, PickEmPrizeTypes | undefined, number]>([
  [limits({default: 6, wheels: 2}), undefined, 6],
  [limits({default: 6, wheels: 2}), 'wheels', 2],
  [limits({wheels: 2}), undefined, 2],
  [limits({}, 4), undefined, 4],
  [{}, undefined, 0],
])('the wheel’s leg limit in %j with prize type %s', (contest, type, limit) => {
  expect(legLimit(contest, {contestRenderType: 'wheels'}, type)).toBe(limit)
})

const add = (swapped: string[] = [], isPromoSwap = false) => ({
  kind: 'add',
  swapped,
  isPromoSwap,
})
/**
 * Question a holds two keys at once, the player and the one promotion, so a pick that claims both
 * names it twice in `swapped`.
 */
const picks = {
  selections: {a: 'a1', b: 'b1'},
  sportDataSelections: {player: 'a', promoQuestion: 'a', own: 'b'},
}
/**
 * Filed under `default`, where planPick looks when the picks have no prize type.
 */
const exceeded = {prizeData: {default: {exceededMaxMultiplier: true}}}

// Changing the choice of a question already picked adds no leg, so neither limit refuses it, and a
// key held by that same question is no swap. With 9 legs allowed, only the exceeded multiplier can
// refuse the fifth case.
test.each([
  ['a new pick', {}, ['c', 'c1', []], 3, add()],
  ['the same choice', {}, ['a', 'a1', []], 2, {kind: 'remove'}],
  ['another choice at the limit', exceeded, ['a', 'a2', ['player']], 2, add()],
  ['one too many', {}, ['c', 'c1', []], 2, {kind: 'refuse', reason: 'maxLegs'}],
  [
    'more than can be paid',
    exceeded,
    ['c', 'c1', []],
    9,
    {kind: 'refuse', reason: 'maxMultiplierReached'},
  ],
  ['the same player', {}, ['c', 'c1', ['player']], 9, add(['a'])],
  [
    'the same player and the one promotion',
    {},
    ['c', 'c1', ['player', 'promoQuestion']],
    9,
    add(['a', 'a'], true),
  ],
] as const)(
  'pressing %s',
  (_, more, [questionId, choiceId, keys], max, plan) => {
    const pressed = {questionId, choiceId, keys}
    expect(planPick({...picks, ...more}, pressed, max)).toEqual(plan)
  },
)

const row = (correctAnswers: number, multiplier: number) => ({
  correctAnswers,
  eligibleAnswers: 3,
  multiplier,
})

test.each([
  ['an empty table', [], false],
  ['all right pays most', [row(3, 5), row(2, 1.5)], true],
  ['all right pays the same', [row(3, 1.5), row(2, 1.5)], false],
  ['nothing for all right', [row(2, 9)], false],
  ['only the stake', [row(3, 1)], false],
  ['the last of two rows counts', [row(3, 5), row(3, 1)], false],
])('%s', (_, rows, isValid) => {
  expect(isValidMultiplier(rows)).toBe(isValid)
})

// The boosts are out of order on purpose: 0.5 × 3 gives the 1.5 and 10 × 3 the 30, wherever they
// stand in the list.
test('the wheel pays between its lowest and its highest boost', () => {
  const variant = (boost: number, correct: number) => ({
    boost,
    prizes: {3: row(correct, boost * 3)},
  })
  const wheels = [variant(0.5, 3), variant(10, 3), variant(2, 3)]
  expect(prizeDataFrom({wheels}, {wheels: 0.9})).toEqual({
    default: null,
    flex: null,
    wheels: {
      payouts: [row(3, 30)],
      correlationFactor: 0.9,
      maxMultiple: 30,
      minMultiple: 1.5,
      exceededMaxMultiplier: false,
    },
  })
  // Here the lowest boost has only a row for 2 of 3 right, so there is no all-correct multiplier
  // to take.
  const without = prizeDataFrom({wheels: [variant(10, 3), variant(0.5, 2)]})
  expect(without.wheels?.minMultiple).toBe(0)
})

// "gone" falls by its question's status and "dear" by its choice. "unknown" has neither in the
// answer, so it is not dropped and gets no multiplier.
test('picks go with their question or choice, and the others get new multipliers', () => {
  const selections = {gone: '1', dear: '2', good: '3', unknown: '4'}
  const choice = (_id: string, multiplier: number) => ({
    _id,
    choiceData: {multiplier},
  })
  expect(
    checkPicks(
      selections,
      {
        questions: [
          {_id: 'gone', status: 'locked'},
          {_id: 'dear', status: 'available'},
          {_id: 'good', status: 'available'},
          {_id: 'never picked', status: 'locked'},
        ],
        choices: [choice('1', 2), choice('2', 99), choice('3', 3)],
      },
      ({choiceData}) => choiceData?.multiplier === 99,
    ),
  ).toEqual({dropped: ['gone', 'dear'], multipliers: {3: 3}})
})

// Spreading the array gives the keys 0 and 1, the same ids that the selections use. Exactly two
// legs are allowed, so the first two cases turn on the teams alone.
test.each([
  ['of one team', [{teamId: 'A'}, {teamId: 'A'}], false],
  ['one of them of no team', [{teamId: 'A'}, {}], true],
  ['too few', [{teamId: 'A'}], false],
])('two picks, %s', (_, data, validEntry) => {
  const selectionsData = {...data}
  const selections = Object.fromEntries(data.map((_row, id) => [id, 'choice']))
  expect(
    pickEmQualifiers({selections, selectionsData}, {minLegs: 2, maxLegs: 2}),
  ).toMatchObject({validEntry})
})
