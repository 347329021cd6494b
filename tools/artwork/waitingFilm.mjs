// Films what plays before the elimination game's host is on: a stage whose lights turn while
// confetti falls, in a loop without a seam. Needs ffmpeg.
// `CHROMIUM_PATH=… node tools/artwork/waitingFilm.mjs`
import {spawnSync} from 'node:child_process'
import {fileURLToPath} from 'node:url'
import {chromium} from '@playwright/test'
import {CYAN, dice, fade, glow, svg} from './pictures/kit.mjs'

/**
 * Both sides must be even for the yuv420p format below.
 */
const [WIDTH, HEIGHT] = [360, 640]
/**
 * With 12 frames a second this makes a loop of 6 seconds.
 */
const FRAMES = 72
const RATE = 12
const BEAMS = 20
const CENTRE = [WIDTH / 2, 215]

const roll = dice(77)
/**
 * Falls and turns are whole numbers, so each piece is back at its place and angle when the loop
 * restarts.
 */
const confetti = Array.from({length: 54}, () => ({
  x: roll() * WIDTH,
  y: roll() * HEIGHT,
  falls: 1 + Math.floor(roll() * 2),
  turns: 1 + Math.floor(roll() * 3),
  sway: roll() * 6.28,
  fill: ['#FFD864', '#C237F1', CYAN, '#48BFF1'][Math.floor(roll() * 4)],
  opacity: 0.35 + roll() * 0.5,
}))

function frame(progress) {
  const [cx, cy] = CENTRE
  const beams = Array.from({length: BEAMS}, (_, i) => {
    // Over the loop the beams move on by two of their 20 steps, 36 degrees, which gives the same
    // picture again.
    const start = (2 * Math.PI * (i + progress * 2)) / BEAMS
    // 800 reaches past the farthest corner, about 462 from the centre.
    const at = angle =>
      `${cx + 800 * Math.cos(angle)} ${cy + 800 * Math.sin(angle)}`
    return `<path d="M${cx} ${cy}L${at(start)}L${at(start + Math.PI / BEAMS)}z" fill="#fff" opacity=".06"/>`
  })
  const pieces = confetti.map(({x, y, falls, turns, sway, fill, opacity}) => {
    // The path is 20 longer than the picture, so a piece wraps out of sight. From y 600 with one
    // fall, half way gives 930, wrapped to 270, drawn at 260.
    const down = ((y + progress * falls * (HEIGHT + 20)) % (HEIGHT + 20)) - 10
    const across = x + 9 * Math.sin(2 * Math.PI * progress + sway)
    return `<rect x="-2.5" y="-4.5" width="5" height="9" rx="1" transform="translate(${across} ${down}) rotate(${360 * turns * progress + x})" fill="${fill}" opacity="${opacity}"/>`
  })
  const pulse = 0.75 + 0.15 * Math.sin(2 * Math.PI * progress)
  return svg(
    WIDTH,
    HEIGHT,
    `<defs>${fade('ground', '#3822AC', '#041364')}${glow('halo', '#8200CA', pulse)}</defs>
    <rect width="100%" height="100%" fill="url(#ground)"/><circle cx="${cx}" cy="${cy}" r="320" fill="url(#halo)"/>${beams.join('')}${pieces.join('')}`,
  )
}

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM_PATH,
})
const page = await browser.newPage({viewport: {width: WIDTH, height: HEIGHT}})
const frames = []
// Progress stops short of 1, since that frame would repeat the first and make the loop stutter.
for (let i = 0; i < FRAMES; i++) {
  await page.setContent(
    `<style>body{margin:0}svg{display:block}</style>${frame(i / FRAMES)}`,
  )
  // Frames stay in memory in playing order.
  frames.push(await page.screenshot())
}
await browser.close()

const film = fileURLToPath(
  new URL('../../local-backend/elimination/waiting.mp4', import.meta.url),
)
/**
 * The PNG files arrive back to back on standard input; the rate stands before the input because it
 * describes it.
 */
const input = ['-f', 'image2pipe', '-framerate', `${RATE}`, '-i', '-']
const code = ['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '31']
/**
 * The pixel format is one that most players accept, and faststart puts the index first, so playing
 * can begin before the whole file has arrived.
 */
const form = ['-pix_fmt', 'yuv420p', '-movflags', '+faststart']
const {status, stderr} = spawnSync(
  'ffmpeg',
  ['-y', ...input, ...code, ...form, film],
  {input: Buffer.concat(frames)},
)
if (status) throw new Error(String(stderr))
