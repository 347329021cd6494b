/*
 * Draws an outlined word with three hollow dots for its tail, and an hourglass with its sand as a
 * shape of its own.
 */
import {hollowRow} from '../capitals.mjs'
import {area, box, cut, grow, hollow, join, pen, turn} from '../shapes.mjs'

const dots = [282.3, 296.55, 310.85].map(x =>
  hollow(box(x, 53.75, 12.25, 12.25, 2.5), 4),
)
export const word = hollowRow('COMING', [1.8, 16.6, 279.5, 66], {tail: dots})

/**
 * Four mirrored curves narrow the glass to neck halfway down. For the sand the middle is 162, the
 * pinch lies at 156.5 and the waist runs from 155 to 169.
 */
const glass = (left, right, top, bottom, neck) => {
  const [middle, pinch] = [(left + right) / 2, (top + bottom) / 2]
  const [l, r] = [middle - neck / 2, middle + neck / 2]
  const bulge = (pinch - top) * 0.55
  return area(
    `M${left} ${top}H${right}C${right} ${top + bulge} ${r} ${pinch - bulge * 0.6} ${r} ${pinch}C${r} ${pinch + bulge * 0.6} ${right} ${bottom - bulge} ${right} ${bottom}H${left}C${left} ${bottom - bulge} ${l} ${pinch + bulge * 0.6} ${l} ${pinch}C${l} ${pinch - bulge * 0.6} ${left} ${top + bulge} ${left} ${top}z`,
  )
}
export const sand = glass(113, 211, 59, 254, 14)

const hole = glass(118.5, 205.5, 73, 238, 11.7)
const ends = pen('M97.4 68.2H226.6M97.4 242.7H226.6', 12.8)
/**
 * The wall is the hole grown by 12 minus the hole itself. The two boxes trim its top and bottom,
 * where the end bars take over.
 */
export const hourglass = turn(
  join(
    cut(grow(hole, 12), hole, box(80, 40, 160, 28), box(80, 243, 160, 30)),
    ends,
  ),
  -2,
  162,
  155.5,
)
