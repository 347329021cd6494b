/*
 * Checks how an entry's prizes and the wheel's layout become the properties of a spin: the winning
 * segment, the payout and the labels. Math.random is fixed where two segments fit the draw, so
 * that the choice between them can be foretold. The entry builder's defaults describe a valid
 * entry, and each test changes only what it is about.
 */
import {getWheelSpinPropsFromMultiLineEntry} from './wheelSpin'

const segment = (start: number, end: number, boost: number) => ({
  start,
  end,
  boost,
  color: 'red',
})
/**
 * The last two segments are alike on purpose: a draw from 50 to 99 with boost 2 fits both, and
 * chance has to choose.
 */
const wheelLayout = [segment(0, 49, 1), segment(50, 99, 2), segment(50, 99, 2)]

const lines = (...multipliers: number[]) =>
  Object.fromEntries(
    multipliers.map((multiplier, index) => [`line${index}`, {multiplier}]),
  )

/**
 * The default prizes always include a line of 1 beside the base, so the highest line has to be
 * found, not the first.
 */
const entryWith = ({
  rngNumber = 60,
  boost = 2,
  base = 3,
  entryFee = 500,
  multipliers = [2, 7.5],
} = {}) => ({
  _id: 'e1',
  contestId: 'c1',
  entryFee,
  selections: {q1: 'a'},
  rawSelections: {q1: {id: 'a'}},
  prizeData: {
    group: {
      prizes: {
        default: lines(1, base),
        wheels: {rngNumber, boost, prizes: lines(...multipliers)},
      },
    },
  },
})

afterEach(() => {
  jest.restoreAllMocks()
})

test('the spin carries what the entry pays', () => {
  // Two segments fit, and floor(0.99 * 2) = 1 picks the second of them, at index 2.
  jest.spyOn(Math, 'random').mockReturnValue(0.99)
  const spin = getWheelSpinPropsFromMultiLineEntry({
    entry: entryWith(),
    wheelLayout,
  })
  expect(spin).toMatchObject({
    entryId: 'e1',
    contestId: 'c1',
    entryFee: 500,
    winningSegmentIndex: 2,
    multiplier: 7.5,
    potentialPayout: 3750,
    entrySelections: {q1: 'a'},
  })
  expect(spin.wheelSegments[1]).toEqual({...wheelLayout[1], value: 6})
  const entry = entryWith({entryFee: 150, multipliers: [1.555]})
  const {potentialPayout} = getWheelSpinPropsFromMultiLineEntry({
    entry,
    wheelLayout: spin.wheelSegments,
  })
  // 150 * 1.555 gives a quarter of a cent, which has to survive unrounded.
  expect(potentialPayout).toBe(233.25)
})

// 50 and 99 are the ends of their range and 49 the end of the one before, so both bounds must
// count as inside. A random 0.5 already picks the second of two.
test.each([
  [50, 2, 0, 1],
  [99, 2, 0.5, 2],
  [49, 1, 0.9, 0],
])('a draw of %s with boost %s', (rngNumber, boost, random, position) => {
  jest.spyOn(Math, 'random').mockReturnValue(random)
  const entry = entryWith({rngNumber, boost})
  expect(
    getWheelSpinPropsFromMultiLineEntry({entry, wheelLayout})
      .winningSegmentIndex,
  ).toBe(position)
})

// The cases stop at two places: a missing layout or prize fails before the search, an unknown
// boost after it finds nothing. Both throw the same message.
test.each([
  ['no segment has the boost', {entry: entryWith({boost: 3}), wheelLayout}],
  ['there is no layout', {entry: entryWith(), wheelLayout: undefined}],
  [
    'the entry has no prizes',
    {entry: {...entryWith(), prizeData: {}}, wheelLayout},
  ],
  [
    'the entry has no wheel',
    {
      entry: {...entryWith(), prizeData: {g: {prizes: {default: lines(2)}}}},
      wheelLayout,
    },
  ],
])('no spin when %s', (_, options) => {
  expect(() => getWheelSpinPropsFromMultiLineEntry(options)).toThrow(
    'No winning segment index found for wheel entry prize',
  )
})

// The labels are cut, not rounded, after floating-point multiplication: 0.29 * 1 * 100 falls just
// under 29 and reads 0.28, and 1.5 * 3.4 reads 5.09. Exact decimals would change these labels.
test.each([
  [1.1, 3, 3.3],
  [0.5, 3, 1.5],
  [0.29, 1, 0.28],
  [1.5, 3.4, 5.09],
])('boost %s on a base of %s reads %s', (boost, base, value) => {
  const spin = getWheelSpinPropsFromMultiLineEntry({
    entry: entryWith({boost, base}),
    wheelLayout: [segment(0, 99, boost)],
  })
  expect(spin.wheelSegments[0]?.value).toBe(value)
})
