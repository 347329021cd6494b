/**
 * A draw is a whole number from 1 to 10,000. The segment that holds it boosts
 * what two right picks pay; what all players together win stays below what
 * they stake.
 */
export const DRAWS = 10_000

/** What two right picks pay before the wheel. */
export const WHEEL_BASE = 3

/** The boost, how many draws of 10,000 give it, and where it lies on the wheel. */
const BOOSTS = [
  {boost: 0.5, draws: 5500, places: [0, 3, 6, 9], color: '#1B4966'},
  {boost: 1, draws: 3000, places: [1, 5, 8], color: '#018396'},
  {boost: 2, draws: 1000, places: [4, 11], color: '#07B092'},
  {boost: 5, draws: 400, places: [7], color: '#F2B544'},
  {boost: 10, draws: 85, places: [2], color: '#F28C52'},
  {boost: 50, draws: 14, places: [10], color: '#C2413B'},
  {boost: 150, draws: 1, places: [12], color: '#6B3FA0'},
]

export type Segment = {
  start: number
  end: number
  boost: number
  value: number
  weight: number
  color: string
}

/** Cut to two decimals, as the app cuts its own labels. */
export const cut = (value: number) => Math.floor(value * 100) / 100

const ranges = BOOSTS.map((known, index) => {
  const before = BOOSTS.slice(0, index)
  const start = before.reduce((total, {draws}) => total + draws, 0) + 1
  return {...known, start, end: start + known.draws - 1}
})

export const WHEEL: Segment[] = ranges
  .flatMap(({places, start, end, boost, color}) =>
    places.map(place => ({
      place,
      start,
      end,
      boost,
      color,
      value: cut(boost * WHEEL_BASE),
      weight: boost >= 50 ? 1 : 2,
    })),
  )
  .sort((one, other) => one.place - other.place)
  .map(({place: _, ...segment}) => segment)

export const MAXIMUM_MULTIPLIER = cut(
  WHEEL_BASE * Math.max(...BOOSTS.map(({boost}) => boost)),
)

export const boosts = BOOSTS.map(({boost}) => boost)

export function boostOf(draw: number): number {
  const range = ranges.find(({start, end}) => start <= draw && draw <= end)
  if (!range) throw new Error(`No segment holds the draw ${draw}`)
  return range.boost
}

/** The rows of the table that explains the odds, highest first. */
export const odds = ranges
  .map(({boost, draws}) => ({multiplier: cut(boost * WHEEL_BASE), draws}))
  .reverse()
