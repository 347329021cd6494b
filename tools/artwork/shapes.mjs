// A few words for shapes, over Skia's path operations. A shape is a filled outline; what
// is drawn with a pen becomes one, so that every drawing is plain path data in the end.
import {readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import opentype from 'opentype.js'

/**
 * An ES module has no require of its own; this one also finds the files of the package on disk.
 */
const require = createRequire(import.meta.url)
/**
 * The import of this module waits here until the WebAssembly is loaded, so the functions below can
 * use Skia without waiting.
 */
const skia = await require('canvaskit-wasm/bin/canvaskit.js')({
  locateFile: file => require.resolve(`canvaskit-wasm/bin/${file}`),
})
const {Path, PathBuilder, PathOp, StrokeCap, StrokeJoin} = skia

// Skia measures its tolerances in pixels, and an icon has only 24 of them.
const SCALE = 32

/**
 * The matrix is 3 by 3, row by row, and works on scaled coordinates. A new builder starts with the
 * default fill rule, so the shape's own rule is carried over, or holes could fill up.
 */
function transformed(shape, matrix) {
  const builder = new PathBuilder().addPath(shape, matrix)
  builder.setFillType(shape.getFillType())
  return builder.detach()
}

const combine = (a, b, op) => Path.MakeFromOp(a, b, op)

/**
 * The neutral start for a union: join() without shapes gives this, so cut() without holes still
 * works.
 */
const nothing = new PathBuilder().detach()

/**
 * Flattens one level, so it takes the array from letters() as well as single shapes. Even one
 * shape passes through a union, which leaves contours that don't overlap; area() and contours()
 * rely on that.
 */
export const join = (...shapes) =>
  shapes.flat().reduce((a, b) => combine(a, b, PathOp.Union), nothing)
export const cut = (shape, ...holes) =>
  combine(shape, join(...holes), PathOp.Difference)
export const overlap = (a, b) => combine(a, b, PathOp.Intersect)

/** The inside of path data. */
export const area = d =>
  join(
    transformed(Path.MakeFromSVGString(d), [SCALE, 0, 0, 0, SCALE, 0, 0, 0, 1]),
  )

/**
 * The path is already scaled but the width is not, so a width of 2 becomes 64 here. The style
 * names are keys of Skia's enums, such as Butt or Miter; the miter limit matters only for Miter
 * corners.
 */
const stroke = (path, width, {cap = 'Round', corner = 'Round'} = {}) =>
  join(
    path.makeStroked({
      width: width * SCALE,
      cap: StrokeCap[cap],
      join: StrokeJoin[corner],
      miter_limit: 10,
    }),
  )

/** What a pen leaves that follows path data. */
export const pen = (d, width, style) =>
  stroke(
    transformed(Path.MakeFromSVGString(d), [SCALE, 0, 0, 0, SCALE, 0, 0, 0, 1]),
    width,
    style,
  )

/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing.
 */
export const disc = (x, y, r) =>
  area(`M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`)
/**
 * The width is centred on the radius: radius 5 and width 2 leave the band from 4 to 6.
 */
export const ring = (x, y, r, width) =>
  cut(disc(x, y, r + width / 2), disc(x, y, r - width / 2))
/**
 * The radius may be at most half the shorter side, or the straight parts run backwards. A box of
 * 10 by 6 with radius 2 has straight parts of 6 and 2.
 */
export const box = (x, y, w, h, r = 0) =>
  area(
    r
      ? `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`
      : `M${x} ${y}h${w}v${h}h${-w}z`,
  )
export const polygon = (...points) =>
  area(`M${points.map(point => point.join(' ')).join('L')}z`)

/**
 * A pen runs centred on the edge, so only half its width lies outside, hence the doubling. Its
 * round corners round off the grown outline too.
 */
export const grow = (shape, by) => join(shape, stroke(shape, 2 * by))
/**
 * Takes away the inner half of the same pen line. Parts narrower than twice the amount vanish, and
 * soften() can't bring them back.
 */
export const shrink = (shape, by) => cut(shape, stroke(shape, 2 * by))
/** A band of this width along the inside of the edge. */
export const hollow = (shape, width) => cut(shape, shrink(shape, width))
/** Blunts the outer corners. */
export const soften = (shape, r) => grow(shrink(shape, r), r)

/**
 * Only the offsets are scaled; the factors in the other matrices have no unit.
 */
export const move = (shape, x, y) =>
  transformed(shape, [1, 0, x * SCALE, 0, 1, y * SCALE, 0, 0, 1])
/**
 * Works from the origin, so a shape that lies elsewhere also shifts. Move it to the origin first,
 * as stretch() and fit() do.
 */
export const scale = (shape, x, y = x) =>
  transformed(shape, [x, 0, 0, 0, y, 0, 0, 0, 1])
/**
 * Y points down, so with 0.2 a point 10 above the baseline moves 2 to the right, while the
 * baseline stays.
 */
export const slant = (shape, by) =>
  transformed(shape, [1, -by, 0, 0, 1, 0, 0, 0, 1])
/** Clockwise, in degrees. */
export function turn(shape, degrees, x = 0, y = 0) {
  const angle = (degrees * Math.PI) / 180
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)]
  // The pivot goes to the origin and back afterwards. With y pointing down this matrix turns
  // clockwise: at 90 degrees a point on the right ends up below.
  const turned = transformed(move(shape, -x, -y), [
    cos,
    -sin,
    0,
    sin,
    cos,
    0,
    0,
    0,
    1,
  ])
  return move(turned, x, y)
}
/** Mirrored at an upright line. */
export const flip = (shape, x) => move(scale(shape, -1, 1), 2 * x, 0)

/**
 * Bounds of the curve itself, not of its control points, and back in drawing units.
 */
export function extent(shape) {
  const [left, top, right, bottom] = shape.computeTightBounds()
  return [left, top, right, bottom].map(value => value / SCALE)
}

/** Stretched into a box that is given by its edges. */
export function stretch(shape, [left, top, right, bottom]) {
  // Each side has its own factor, so the shape needs some width and height. One of 4 by 8 put into
  // 24 by 24 grows by 6 and 3.
  const [l, t, r, b] = extent(shape)
  const sized = scale(
    move(shape, -l, -t),
    (right - left) / (r - l),
    (bottom - top) / (b - t),
  )
  return move(sized, left, top)
}

/** As large as fits into the box, in its middle. */
export function fit(shape, [left, top, right, bottom]) {
  const [l, t, r, b] = extent(shape)
  // The smaller factor wins, so nothing sticks out: 4 by 8 in a box of 24 by 24 grows by 3 to 12
  // by 24.
  const by = Math.min((right - left) / (r - l), (bottom - top) / (b - t))
  const sized = scale(move(shape, -(l + r) / 2, -(t + b) / 2), by)
  return move(sized, (left + right) / 2, (top + bottom) / 2)
}

const fonts = {}

function font(name) {
  const file = new URL(
    `../../platform/fonts/files/${name}.ttf`,
    import.meta.url,
  )
  // Each font is read once and kept. The copy into a fresh array matters: a Node buffer may be a
  // slice of a larger one, and the parser would get the wrong bytes.
  fonts[name] ??= opentype.parse(new Uint8Array(readFileSync(file)).buffer)
  return fonts[name]
}

/** Letters with their baseline at 0, one shape for each. */
export function letters(
  text,
  {face = 'RobotoCondensed-Bold', size = 20, lean = 0, spacing = 0} = {},
) {
  let x = 0
  // Each letter is measured alone, so there is no kerning between pairs.
  return [...text].map(letter => {
    const outline = font(face).getPath(letter, 0, 0, size).toPathData(4)
    // A space has no outline; it still yields an empty shape and moves x on, so the list stays in
    // step with the text.
    const shape = outline ? move(slant(area(outline), lean), x, 0) : nothing
    x += font(face).getAdvanceWidth(letter, size) + spacing
    return shape
  })
}
export const words = (text, style) => join(letters(text, style))

const {MOVE_VERB, LINE_VERB, QUAD_VERB, CONIC_VERB, CUBIC_VERB} = skia
/**
 * How many numbers follow each verb in Skia's flat list. The start point is not among them; a
 * conic has its weight as fifth. Closing has no entry and counts as 0.
 */
const VALUES = {
  [MOVE_VERB]: 2,
  [LINE_VERB]: 2,
  [QUAD_VERB]: 4,
  [CONIC_VERB]: 5,
  [CUBIC_VERB]: 6,
}

/** Closed ways, each a list of pieces {from, controls, to, weight}. */
function contours(shape) {
  const found = []
  const commands = [...join(shape).toCmds()]
  let at
  while (commands.length) {
    const verb = commands.shift()
    const values = commands.splice(0, VALUES[verb] ?? 0)
    const points = []
    // Stops before a lone fifth number, which keeps a conic's weight out of the points.
    for (let i = 0; i + 1 < values.length; i += 2) {
      points.push([values[i], values[i + 1]])
    }
    const to = points.pop()
    if (verb === MOVE_VERB) found.push([])
    else if (to) {
      // For a cubic the fifth number is the end's x, not a weight, so readers must look at the
      // number of controls first.
      found.at(-1).push({from: at, controls: points, to, weight: values[4]})
    }
    at = to ?? at
  }
  return found.filter(pieces => pieces.length)
}

/**
 * A rough polygon for judging direction and nesting, never drawn. Each curve adds its point at
 * half way: ends at 0 and a single control at 8 give 4. A conic is treated as a plain quadratic.
 */
function corners(pieces) {
  return pieces.flatMap(({from, controls, to}) => {
    if (!controls.length) return [from]
    const middle = [0, 1].map(axis => {
      const pull = controls.reduce((sum, point) => sum + point[axis], 0)
      const weight = controls.length === 1 ? [0.25, 0.5] : [0.125, 0.375]
      return (from[axis] + to[axis]) * weight[0] + pull * weight[1]
    })
    return [from, middle]
  })
}

const edges = polygon =>
  polygon.map((point, i) => [point, polygon[(i + 1) % polygon.length]])

/**
 * Twice the area, positive when clockwise on screen: (0,0), (4,0), (4,3) gives 12.
 */
const signedArea = polygon =>
  edges(polygon).reduce(
    (sum, [[x1, y1], [x2, y2]]) => sum + x1 * y2 - x2 * y1,
    0,
  )

/**
 * Counts the edges to the right of the point; an odd number means inside. The uneven comparison
 * counts a shared corner once and skips level edges, which would divide by zero.
 */
const holds = (polygon, [x, y]) =>
  edges(polygon).filter(
    ([[x1, y1], [x2, y2]]) =>
      y1 > y !== y2 > y && x < x1 + ((y - y1) * (x2 - x1)) / (y2 - y1),
  ).length %
    2 ===
  1

/**
 * Order, ends and controls must all be reversed together, or the pieces no longer join up. A
 * conic's weight is the same both ways.
 */
const backwards = pieces =>
  pieces
    .map(({from, controls, to, weight}) => ({
      from: to,
      controls: controls.toReversed(),
      to: from,
      weight,
    }))
    .reverse()

/** Path data that fills rightly by either rule: holes run against their edges. */
export function outline(shape, decimals = 2) {
  const all = contours(shape)
  const polygons = all.map(corners)
  const data = all.map((pieces, i) => {
    // How many other contours surround this one. They don't cross, so one point is enough: the
    // outside of an O has 0, its hole 1, an island in the hole 2.
    const depth = polygons.filter(
      (polygon, other) => other !== i && holds(polygon, polygons[i][1]),
    ).length
    const isClockwise = signedArea(polygons[i]) > 0
    // Even depths run clockwise and odd ones against it, so the windings cancel to zero in a hole.
    return write(
      isClockwise === (depth % 2 === 0) ? pieces : backwards(pieces),
      decimals,
    )
  })
  return data.join('')
}

function write(pieces, decimals) {
  const unit = 10 ** decimals
  // Points are rounded before differences are taken, so rounding errors don't add up along the
  // way. At two decimals a scaled 40 becomes 125, written as 1.25.
  const grid = point => point.map(value => Math.round((value / SCALE) * unit))
  const text = value => {
    const digits = String(+Math.abs(value / unit).toFixed(decimals))
    return (value < 0 ? '-' : '') + digits.replace(/^0\./, '.')
  }

  let at = grid(pieces[0].from)
  let last = 'M'
  let d = `M${at.map(text).join(' ')}`
  const add = (letter, values) => {
    if (letter !== last) d += letter
    for (const value of values.map(text)) {
      // A minus or a letter already separates numbers: steps of 4 3 and -1 2 become l4 3-1 2.
      d += /[a-z]$/i.test(d) || value[0] === '-' ? value : ` ${value}`
    }
    last = letter
  }

  for (const {from, controls, to, weight} of pieces) {
    const end = grid(to)
    const away = point => [point[0] - at[0], point[1] - at[1]]
    const [x, y] = away(end)
    // A line that rounds to no length is left out.
    if (!controls.length) {
      if (x && y) add('l', [x, y])
      else if (x) add('h', [x])
      else if (y) add('v', [y])
    } else if (weight === undefined || controls.length > 1) {
      add(controls.length > 1 ? 'c' : 'q', [
        ...controls.flatMap(c => away(grid(c))),
        x,
        y,
      ])
    } else {
      const [control] = controls
      const [dx, dy] = [control[0] - from[0], control[1] - from[1]]
      const [ex, ey] = [to[0] - control[0], to[1] - control[1]]
      const [a, b] = [Math.hypot(dx, dy), Math.hypot(ex, ey)]
      const half = Math.acos(Math.min(1, weight))
      // In a circle both ends are equally far from the control. Nearly straight pieces are left to
      // the cubic, as the tangent below would be close to zero.
      if (Math.abs(a - b) < 0.01 * (a + b) && half > 0.02) {
        // A piece of a circle: its weight is the cosine of half its turn.
        const r = Math.round(((a + b) / 2 / Math.tan(half) / SCALE) * unit)
        // The numbers get divided by the unit when written, so a flag of 1 has to go in as the
        // unit. The cross product tells a clockwise turn.
        add('a', [r, r, 0, 0, dx * ey > dy * ex ? unit : 0, x, y])
      } else {
        // How far both controls move towards the conic's one. Weight 1 gives two thirds, the exact
        // value for a quadratic; 0.7071, a quarter of an ellipse, gives about 0.552.
        const pull = (4 * weight) / (3 * (1 + weight))
        const towards = point =>
          away(
            grid(point.map((value, i) => value + (control[i] - value) * pull)),
          )
        add('c', [...towards(from), ...towards(to), x, y])
      }
    }
    at = end
  }
  return `${d}z`
}
