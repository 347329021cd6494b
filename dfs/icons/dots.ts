/** From one column of dots to the next. */
const STEPS = [8.75, 8.65, 7.57, 10.09, 7.9, 9.88, 8.42]
const ROWS = [0, 5.08, 10.91, 15.98, 21.05, 26.13, 31.2, 36.28]
const BLOCK = 39.79
const BLOCKS = 2

/** Rows of slanted ovals, every other row shifted, as one outline. */
export function dots(width: number, height: number, squeeze = 1): string {
  const [lean, tall] = [0.19, 3.51 * squeeze]
  const oval = `c.5 .05 .75 .85 .6 ${tall / 2}s-.6 ${tall / 2} -1 ${tall / 2}s-.75 -.85 -.6 ${-tall / 2}s.6 ${-tall / 2} 1 ${-tall / 2}z`
  let d = ''
  for (let row = 0; row < ROWS.length * BLOCKS; row++) {
    const block = Math.floor(row / ROWS.length) * BLOCK
    const y = ((ROWS[row % ROWS.length] ?? 0) + block) * squeeze
    if (y >= height) break
    let x = row % 2 ? 4.99 : 0.89
    for (let column = 0; x < width; column++) {
      d += `M${(x + lean).toFixed(2)} ${y.toFixed(2)}${oval}`
      x += STEPS[column % STEPS.length] ?? 0
    }
  }
  return d
}
