/*
 * Runs the hook against the store and checks when a fee may be paid, and what a press does to a
 * fee outside the limits. Each case types a fee through typed, then reads the hook's result again
 * after every act, since a render replaces the object in current. All amounts are in cents.
 */
import {renderUseCase} from '@dfs/useCases/renderUseCase'
import {act} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {type FeeLimit, useEntryFee} from './useEntryFee'

const contest = {contestId: 'c', contestRenderType: 'multiLine'} as const

function typed(
  cents: number | undefined,
  limit: Partial<FeeLimit> & {maxEntryFee: number},
) {
  // These stand before the limit in the props, so that a case can override them.
  const known = {hasNothingLeft: false, isLoading: false}
  const {result} = renderUseCase(() =>
    useEntryFee({contest, minEntryFee: 100, ...known, ...limit}),
  )
  // Null stands for an emptied field.
  const fee = cents === undefined ? null : new Decimal(cents)
  act(() => result.current.set(fee))
  return result
}

test.each([
  ['nothing typed', undefined, {maxEntryFee: 5000}, false],
  ['$5 of $50', 500, {maxEntryFee: 5000}, true],
  ['nothing left', 500, {maxEntryFee: 0, hasNothingLeft: true}, false],
  ['less left than the least', 500, {maxEntryFee: 99}, false],
  ['just the least left', 100, {maxEntryFee: 100}, true],
])('whether a fee may be paid with %s', (_, cents, limit, mayBePaid) => {
  expect(typed(cents, limit).current.mayBePaid).toBe(mayBePaid)
})

// The typed 5000 is above the 500 that belongs to other picks. While loading, the limit handed on
// is 0, which counts as none known, so the fee stays but can't be paid.
test('a fee waits for the maximum of changed picks, and isn’t cut to the former one', () => {
  const fee = typed(5000, {maxEntryFee: 500, isLoading: true})
  act(() => fee.current.keepWithinLimits())
  expect(fee.current).toMatchObject({
    entryFee: new Decimal(5000),
    mayBePaid: false,
    isAboveMax: false,
    limits: {maxEntryFee: 0},
  })
})

// The third column is how often the first press places the entry, the last one the fee after the
// second press. With 6000 typed and 5000 allowed, the first press only cuts the fee, and the
// second finds it within the limits and pays.
test.each([
  ['within the limits', 500, 1, 500],
  ['above the maximum', 6000, 0, 5000],
  ['below the minimum', 50, 0, 100],
])(
  'a fee %s is paid by the first press only as it was seen',
  (_, cents, first, paid) => {
    const fee = typed(cents, {maxEntryFee: 5000})
    expect(fee.current.cuts).toBe(0)
    const place = jest.fn()
    const press = () => act(() => fee.current.pay(place))
    press()
    expect(place).toHaveBeenCalledTimes(first)
    // The button is to wait until the player has seen it.
    expect(fee.current.cuts).toBe(1 - first)
    press()
    expect(place).toHaveBeenCalledTimes(first + 1)
    expect(fee.current.entryFee?.toNumber()).toBe(paid)
  },
)
