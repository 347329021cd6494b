import {type Amount, toDecimal} from '@dfs/formats/decimals'

export type WheelSegment = {
  /** The server's draws that fall on this segment, both ends included. */
  start: number
  end: number
  /** What the segment multiplies the entry's base multiplier by. */
  boost: number
  weight?: number
  color?: string
}

export type LabelledSegment<S extends WheelSegment = WheelSegment> = S & {
  value: number
}

type PayoutLines = Record<string, {multiplier: number}>

export type SubmittedWheelsEntry<Selections, RawSelections> = {
  _id: string
  contestId: string
  /** In cents. */
  entryFee: Amount
  selections: Selections
  rawSelections: RawSelections
  prizeData?: Record<
    string,
    {
      prizes: {
        default?: PayoutLines
        wheels?: {rngNumber: number; boost: number; prizes?: PayoutLines}
      }
    }
  >
}

const highest = (lines: PayoutLines | undefined) =>
  Math.max(...Object.values(lines ?? {}).map(({multiplier}) => multiplier))

/**
 * Cut to two decimals in plain floating point, in this order of factors: the label
 * is for show, and the payout never comes from it.
 */
const label = (boost: number, base: number) =>
  Math.floor(boost * base * 100) / 100

const NO_SEGMENT = 'No winning segment index found for wheel entry prize'

/** What the spin shows and where it stops. */
export function getWheelSpinPropsFromMultiLineEntry<
  Selections,
  RawSelections,
  S extends WheelSegment,
>({
  entry,
  wheelLayout,
}: {
  entry: SubmittedWheelsEntry<Selections, RawSelections>
  wheelLayout: readonly S[] | undefined
}) {
  const prizes = Object.values(entry.prizeData ?? {})[0]?.prizes
  const wheels = prizes?.wheels
  const base = highest(prizes?.default)
  const multiplier = highest(wheels?.prizes)
  if (!wheels || !wheelLayout || !Number.isFinite(base + multiplier)) {
    throw new Error(NO_SEGMENT)
  }

  const fitting = wheelLayout.flatMap(({start, end, boost}, index) => {
    const isDrawn = start <= wheels.rngNumber && wheels.rngNumber <= end
    return isDrawn && boost === wheels.boost ? [index] : []
  })
  // Segments that fit the server's draw pay the same; chance picks among them.
  const winner = fitting[Math.floor(Math.random() * fitting.length)]
  if (winner === undefined) throw new Error(NO_SEGMENT)

  return {
    entryId: entry._id,
    winningSegmentIndex: winner,
    contestId: entry.contestId,
    entryFee: entry.entryFee,
    multiplier,
    /** In cents, not rounded. */
    potentialPayout: toDecimal(entry.entryFee).times(multiplier).toNumber(),
    wheelSegments: wheelLayout.map(
      (segment): LabelledSegment<S> => ({
        ...segment,
        value: label(segment.boost, base),
      }),
    ),
    entrySelections: entry.selections,
    rawSelections: entry.rawSelections,
  }
}
