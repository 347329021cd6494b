/*
 * Builds small wheels from bare weights and follows them through the geometry. The weights become
 * arcs, stopAngle and spinEnd turn a winner into a final rotation, and sliceAt reads the winner
 * back from it. This round trip checks the functions against each other, without fixed angles.
 */
import {makeWheel, sliceAt, spinEnd, stopAngle} from './geometry'

const wheelOf = (...weights: (number | undefined)[]) =>
  makeWheel({
    segments: weights.map((weight, index) => ({weight, value: index + 0.5})),
    radius: 185,
    scale: 0.925,
    fontSize: 21,
    textFormatter: value => `${value}x`,
  })

const arcsOf = (...weights: (number | undefined)[]) =>
  wheelOf(...weights).map(({arc}) => arc)

test('slices follow each other in the order given, as wide as they weigh', () => {
  const spans = arcsOf(1, 0, 2, -3, undefined, 1).map(
    ({startAngle, endAngle}) => [startAngle / Math.PI, endAngle / Math.PI],
  )
  expect(spans).toEqual([
    [0, 0.5],
    [0.5, 0.5],
    [0.5, 1.5],
    [1.5, 1.5],
    [1.5, 1.5],
    [1.5, 2],
  ])
  expect(wheelOf(0, 0).map(({path}) => path)).toEqual(['', ''])
})

test('a label without room across its slice runs towards the centre', () => {
  // Both labels have 4 characters, 84 wide at size 21. The slice of 1/21 has about 174 - 84 = 90
  // left, below the limit of 150 * 0.925 = 138.75.
  const orientations = wheelOf(1, 20).map(slice => slice.textOrientation)
  expect(orientations).toEqual(['vertical', 'horizontal'])
})

test('every spin stops inside the winning slice, wherever it starts', () => {
  const arcs = arcsOf(2, 1, 5, 0.5, 3)
  for (const winner of arcs.keys()) {
    for (const [one, other] of [
      [0, 0.9],
      [1, 0.1],
      [1, 0.9],
      [0.5, 0.5],
    ] as const) {
      const draws = [one, other]
      // The first draw sets the distance from the middle, the second the side; a second draw of
      // 0.5 gives the exact middle.
      const stop = stopAngle(arcs, winner, {random: () => draws.shift() ?? 0})
      for (const start of [0, 1, 6.2, 100]) {
        const end = spinEnd(start, stop, 6)
        expect(sliceAt(arcs, end)).toBe(winner)
        expect(end - start).toBeGreaterThan(5 * 2 * Math.PI - 0.001)
      }
    }
  }
})

test('a winner that the wheel lacks leaves it upright', () => {
  expect(stopAngle(arcsOf(1), 1)).toBe(0)
  // At rotation 0 the pointer is on the seam at a full turn, and an edge belongs to no slice.
  expect(sliceAt(arcsOf(1), 0)).toBeUndefined()
})
