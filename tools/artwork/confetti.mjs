// Writes the confetti's animation document: `node tools/artwork/confetti.mjs`
import {writeFileSync} from 'node:fs'

const WIDTH = 390
const HEIGHT = 844
const FRAMES = 240
const PIECES = 90
const COLOURS = [
  '#FF5BED',
  '#59ADD4',
  '#F2BD2D',
  '#07B092',
  '#9AA0E4',
  '#F28C52',
]

/**
 * A fixed start makes each run write the same document. Adding, dropping or reordering a call to
 * chance or between changes the values drawn after it.
 */
let seed = 7
const chance = () => {
  // The product stays below 2 to the power of 53, so the remainder is exact, and a seed that isn't
  // 0 never becomes 0. The first step gives 7 * 16807 = 117649, a chance of about 0.00005.
  seed = (seed * 16807) % 2147483647
  return seed / 2147483647
}
const between = (from, to) => from + chance() * (to - from)
const round = value => Math.round(value * 10) / 10

const fixed = value => ({a: 0, k: value})
/**
 * Channels run from 0 to 1 with three decimals, as round sees the hundredfold: 5B is 91, which
 * gives 35.69, then 35.7, then 0.357.
 */
const rgb = hex =>
  [1, 3, 5].map(
    at => round((Number.parseInt(hex.slice(at, at + 2), 16) / 255) * 100) / 100,
  )

/** Keyframes [frame, value] with a straight or an easing way between them. */
const moving = (keys, {out = [0.33, 0.33], into = [0.67, 0.67]} = {}) => ({
  a: 1,
  k: keys.map(([t, value], index) => ({
    t: Math.round(t),
    s: value.map(round),
    ...(index < keys.length - 1 && {
      o: {x: [out[0]], y: [out[1]]},
      i: {x: [into[0]], y: [into[1]]},
    }),
  })),
})

/** Shot up from one of the lower corners, then falling and turning. */
function piece(index) {
  const isLeft = index % 2 === 0
  const begin = between(0, 26)
  const rise = between(34, 52)
  const fall = between(130, 175)
  const [x, y] = [isLeft ? -12 : WIDTH + 12, HEIGHT * 0.72]
  const peakX = isLeft
    ? between(10, WIDTH * 0.8)
    : between(WIDTH * 0.2, WIDTH - 10)
  const peakY = between(20, HEIGHT * 0.45)
  const sway = between(-50, 50)
  const landing = peakX + sway
  // The longest draw, 26 + 52 + 175 = 253, would outlast the film and is held at 239. The earliest
  // end, 164, still comes after the latest peak at 78, so the position keys stay in order.
  const end = Math.min(FRAMES - 1, begin + rise + fall)
  const size = [between(7, 12), between(10, 18)]
  const turns = between(1.5, 4) * 360 * (isLeft ? 1 : -1)
  // Nine keys cut the flight into eight equal parts. The width swings between 100 and a negative
  // value, passing through 0 as if the piece were seen edge-on.
  const flips = Array.from({length: 9}, (_, step) => [
    begin + ((end - begin) * step) / 8,
    [100, step % 2 ? between(-100, -60) : 100, 100],
  ])
  // Written out instead of using moving, which gives all stretches the same handles: the rise and
  // the fall need their own.
  const position = {
    a: 1,
    k: [
      {
        t: Math.round(begin),
        s: [x, y, 0],
        o: {x: 0.1, y: 0.6},
        i: {x: 0.5, y: 1},
      },
      {
        ...{t: Math.round(begin + rise), s: [round(peakX), round(peakY), 0]},
        ...{o: {x: 0.45, y: 0}, i: {x: 0.8, y: 0.75}},
      },
      {t: Math.round(end), s: [round(landing), HEIGHT + 30, 0]},
    ],
  }
  // Three divides the six colours, so the discs only ever take the first and the fourth colour.
  const shape =
    index % 3 === 0
      ? {ty: 'el', p: fixed([0, 0]), s: fixed([round(size[0]), round(size[0])])}
      : {ty: 'rc', p: fixed([0, 0]), s: fixed(size.map(round)), r: fixed(1.5)}
  return {
    ...{ddd: 0, ind: index + 1, ty: 4, nm: `piece ${index + 1}`, sr: 1, ao: 0},
    ks: {
      o: fixed(100),
      r: moving([
        [begin, [0]],
        [end, [turns]],
      ]),
      p: position,
      a: fixed([0, 0, 0]),
      s: moving(flips),
    },
    shapes: [
      {
        ty: 'gr',
        it: [
          shape,
          {
            ty: 'fl',
            c: fixed([...rgb(COLOURS[index % COLOURS.length]), 1]),
            o: fixed(100),
            r: 1,
          },
          {
            ...{
              ty: 'tr',
              p: fixed([0, 0]),
              a: fixed([0, 0]),
              s: fixed([100, 100]),
            },
            ...{r: fixed(0), o: fixed(100), sk: fixed(0), sa: fixed(0)},
          },
        ],
      },
    ],
    ...{ip: Math.round(begin), op: Math.round(end), st: 0, bm: 0},
  }
}

const film = {
  ...{
    v: '5.7.0',
    fr: 60,
    ip: 0,
    op: FRAMES,
    w: WIDTH,
    h: HEIGHT,
    nm: 'confetti',
    ddd: 0,
  },
  assets: [],
  layers: Array.from({length: PIECES}, (_, index) => piece(index)),
}
// The path is resolved from this module, so the working directory doesn't matter. The folder must
// exist already.
writeFileSync(
  new URL('../../dfs/assets/animations/confetti.json', import.meta.url),
  `${JSON.stringify(film)}\n`,
)
