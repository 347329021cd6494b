// Squared capitals with rounded corners: each is what a broad pen leaves.
import {box, hollow, join, move, overlap, pen} from './shapes.mjs'

/** Wider or narrower than it is high. */
const WIDTHS = {E: 0.887, F: 0.887, L: 0.96, M: 1.118, I: 0.25, ' ': 0.3}

/** The pen's ways over a letter; `r` is a corner, `l t r b` its middle lines. */
function ways(letter, w, h, thick) {
  // The pen covers half its thickness on either side of its way, so the middle lines lie that far
  // inside the box: width 50 and thickness 12 put l at 6 and r at 44.
  const half = thick / 2
  const [l, t, r, b] = [half, half, w - half, h - half]
  const [c, m] = [w / 2, h / 2]
  // Corner radius on the middle line. At thickness 10 it is 6.2, which makes 11.2 at the outer
  // edge and 1.2 at the inner one.
  const k = thick * 0.62
  // A quarter turn from where the pen is. x and y are 1 or -1 and give the direction, so bend(1,
  // -1) goes right and up; sweep 1 turns clockwise, 0 the other way.
  const bend = (x, y, sweep = 1) => `a${k} ${k} 0 0 ${sweep} ${x * k} ${y * k}`
  // The part that C, E and G share: from the top right round to the bottom line, where each letter
  // adds its own end.
  const open = `M${w} ${t}H${l + k}${bend(-1, 1, 0)}V${b - k}${bend(1, 1, 0)}`
  // Ends in a bare V, so a height has to follow at once: P adds low - k, where its lower bend
  // begins.
  const bowl = `M${l} ${h}V${t}H${r - k}${bend(1, 1)}V`
  const arch = `M${l} ${h}V${t + k}${bend(1, -1)}H${r - k}${bend(1, 1)}V${h}`
  const low = h * 0.62
  // A letter without an entry gives undefined, and capital then throws on map. A new letter needs
  // its ways here, and a factor in WIDTHS unless it is as wide as high.
  return {
    A: [arch, `M${l} ${low}H${r}`],
    C: [`${open}H${w}`],
    D: [`M${l} ${t}H${r - k}${bend(1, 1)}V${b - k}${bend(-1, 1)}H${l}z`],
    E: [`${open}H${w}`, `M${l} ${m}H${w * 0.92}`],
    F: [`M${l} ${h}V${t + k}${bend(1, -1)}H${w}`, `M${l} ${m}H${w * 0.9}`],
    G: [`${open}H${r - k}${bend(1, -1, 0)}V${m + half * 0.6}H${c}`],
    H: [`M${l} 0V${h}`, `M${r} 0V${h}`, `M${l} ${m}H${r}`],
    I: [`M${half} 0V${h}`],
    L: [`M${l} 0V${b - k}${bend(1, 1, 0)}H${w}`],
    M: [
      `M${l} ${h}V${t + k}${bend(1, -1)}H${r - k}${bend(1, 1)}V${h}`,
      `M${c} ${t}V${h * 0.8}`,
    ],
    N: [
      `M${l} ${h}V0`,
      `M${r} ${h}V0`,
      `M${l} ${half * 0.4}L${r} ${h - half * 0.4}`,
    ],
    O: [
      `M${l + k} ${t}H${r - k}${bend(1, 1)}V${b - k}${bend(-1, 1)}H${l + k}${bend(-1, -1)}V${t + k}${bend(1, -1)}z`,
    ],
    P: [`${bowl}${low - k}${bend(-1, 1)}H${l}`],
    R: [
      `${bowl}${m + half * 0.5 - k}${bend(-1, 1)}H${l}`,
      `M${c} ${m + half * 0.5}L${r} ${h + half}`,
    ],
    S: [
      `M${w} ${t}H${l + k}${bend(-1, 1, 0)}V${m - k}${bend(1, 1, 0)}H${r - k}${bend(1, 1)}V${b - k}${bend(-1, 1)}H0`,
    ],
    T: [`M0 ${t}H${w}`, `M${c} ${t}V${h}`],
    U: [`M${l} 0V${b - k}${bend(1, 1, 0)}H${r - k}${bend(1, -1, 0)}V0`],
    Y: [
      `M${l} 0V${m - k}${bend(1, 1, 0)}H${r - k}${bend(1, -1, 0)}V0`,
      `M${c} ${m}V${h}`,
    ],
    ' ': [],
  }[letter]
}

/**
 * At height 100 an E is 88.7 wide, and a letter without a factor, such as A, is 100.
 */
export function capital(letter, {height, thickness}) {
  const width = height * (WIDTHS[letter] ?? 1)
  const frame = box(0, 0, width, height)
  // Ways may run past the box, as the leg of R does by half a thickness; the overlap cuts each
  // stroke off at the frame.
  const strokes = ways(letter, width, height, thickness).map(way =>
    overlap(pen(way, thickness, {cap: 'Butt', corner: 'Miter'}), frame),
  )
  return {width, strokes}
}

const LINE = 4

/**
 * A row of hollow letters between two edges. The letters keep their width; the gaps take
 * what is left.
 */
export function hollowRow(
  text,
  [left, top, right, bottom],
  {thickness = 12.35, tail = []} = {},
) {
  const height = bottom - top
  const all = [...text].map(letter => capital(letter, {height, thickness}))
  const widths = all.reduce((sum, {width}) => sum + width, 0)
  // Six letters that take 250 of a row 300 wide leave gaps of 10. The text needs at least two
  // letters to have a gap; letters wider than the row make it negative and overlap.
  const gap = (right - left - widths) / (text.length - 1)
  let x = left
  const placed = all.map(({width, strokes}) => {
    // A space has no strokes and gives an empty shape, yet x still moves on by its width and a
    // gap.
    const shape = strokes.length
      ? move(hollow(join(strokes), LINE), x, top)
      : join()
    x += width + gap
    return shape
  })
  // The tail is added unmoved, so its shapes must already be in the row's coordinates.
  return join(placed, tail)
}
