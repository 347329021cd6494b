import type {WheelSegment} from '@dfs/store/records'

/** In radians, clockwise from twelve o'clock in the wheel's own frame. */
export type Arc = {startAngle: number; endAngle: number; index: number}

export type WheelSlice = {
  arc: Arc
  path: string
  /** Of the slice's middle, in degrees. */
  rotation: number
  text: string
  textOrientation: 'horizontal' | 'vertical'
  color: string
  value: number
  centroid: {x: number; y: number}
}

export type DrawnSegment = Partial<WheelSegment> & {value?: number}

const FULL_TURN = 2 * Math.PI

const spanOf = ({startAngle, endAngle}: Arc) => endAngle - startAngle

const round = (value: number) => Math.round(value * 1000) / 1000

/** The sector from the centre to the rim. */
function sector({startAngle, endAngle}: Arc, radius: number): string {
  const span = endAngle - startAngle
  if (span === 0) return ''
  const rim = (angle: number) =>
    `${round(radius * Math.sin(angle))} ${round(-radius * Math.cos(angle))}`
  // One arc can't draw a whole circle.
  const middle = startAngle + span / 2
  const bend = `A${radius} ${radius} 0 0 1`
  return `M0 0L${rim(startAngle)}${bend} ${rim(middle)}${bend} ${rim(endAngle)}Z`
}

/** One slice for each segment, as wide as its share of the weights. */
export function makeWheel({
  segments,
  radius,
  scale,
  fontSize,
  textFormatter = String,
}: {
  segments: readonly DrawnSegment[]
  radius: number
  /** Of the drawing; 1 for a wheel 400 across. */
  scale: number
  fontSize: number
  textFormatter?: (value: number) => string
}): WheelSlice[] {
  const weights = segments.map(({weight = 0}) => Math.max(weight, 0))
  const total = weights.reduce((sum, weight) => sum + weight, 0)
  let reached = 0
  return segments.map(({value = 0, color = '#fff'}, index) => {
    const share = (weights[index] ?? 0) / (total || 1)
    const startAngle = (reached / (total || 1)) * FULL_TURN
    reached += weights[index] ?? 0
    const arc = {startAngle, endAngle: startAngle + share * FULL_TURN, index}
    const middle = (arc.startAngle + arc.endAngle) / 2
    const text = textFormatter(value)
    const room = FULL_TURN * radius * (spanOf(arc) / 2) - text.length * fontSize
    return {
      arc,
      path: sector(arc, radius),
      rotation: (middle * 180) / Math.PI,
      text,
      textOrientation: room > 150 * scale ? 'horizontal' : 'vertical',
      color: color || '#fff',
      value,
      centroid: {
        x: (radius / 2) * Math.sin(middle),
        y: (-radius / 2) * Math.cos(middle),
      },
    }
  })
}

/** How far from a slice's edges the wheel stops at least. */
const edgeMargin = (arcs: readonly Arc[]): number =>
  arcs.length ? Math.min(...arcs.map(spanOf)) / 6 : 0

/** The rotation that brings a point of the winning slice under the pointer. */
export function stopAngle(
  arcs: readonly Arc[],
  winner: number,
  {isCentred = false, random = Math.random} = {},
): number {
  const arc = arcs[winner]
  if (!arc) return 0
  const middle = arc.startAngle + spanOf(arc) / 2
  if (isCentred) return FULL_TURN - middle
  const offset = ((spanOf(arc) - 2 * edgeMargin(arcs)) / 2) * random()
  return FULL_TURN - (middle - offset * Math.sign(random() - 0.5))
}

/** Where a spin ends that starts at a rotation and makes so many full turns. */
export function spinEnd(start: number, stop: number, turns: number): number {
  return start + turns * FULL_TURN + (stop - (start % FULL_TURN))
}

/** The slice under the pointer; none exactly on an edge. */
export function sliceAt(
  arcs: readonly Arc[],
  rotation: number,
): number | undefined {
  'worklet'
  const turn = 2 * Math.PI
  const pointed = turn - (rotation % turn)
  return arcs.find(
    ({startAngle, endAngle}) => startAngle < pointed && pointed < endAngle,
  )?.index
}
