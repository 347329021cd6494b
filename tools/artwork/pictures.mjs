// Draws the app's pictures as PNG files, three dots to a unit, large ones fewer:
// `CHROMIUM_PATH=… node tools/artwork/pictures.mjs [part of a name …]`
import {mkdirSync, readdirSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {dirname, join} from 'node:path'
import {fileURLToPath} from 'node:url'
import {chromium} from '@playwright/test'

const root = fileURLToPath(new URL('../../', import.meta.url))
const sources = new URL('pictures/', import.meta.url)
/**
 * Parts match anywhere in a path and one match is enough. Without arguments all pictures are
 * drawn.
 */
const wanted = process.argv.slice(2)

const pictures = {}
for (const file of readdirSync(sources)) {
  // Each file's default export maps paths to drawings. If two files name the same path, the later
  // one wins.
  Object.assign(pictures, (await import(new URL(file, sources))).default)
}

const font = (family, file) =>
  `@font-face{font-family:"${family}";src:url("file://${root}platform/fonts/files/${file}.ttf")}`
const head = `<meta charset="utf-8"><style>${font('Roboto Condensed', 'RobotoCondensed-Bold')}${font('Teko', 'Teko-Bold')}body{margin:0}svg{display:block}</style>`

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM_PATH,
})
/**
 * Measured in square units: 375 by 203 is 76125, so it gets two dots and becomes 750 wide.
 */
const dotsFor = area => (area > 200_000 ? 1 : area > 50_000 ? 2 : 3)
// Only a page from a file may read the fonts.
const html = join(tmpdir(), 'picture.html')
for (const [path, drawing] of Object.entries(pictures)) {
  if (wanted.length && !wanted.some(part => path.includes(part))) continue
  // Needs width and height side by side in the drawing. Without them match gives null and the run
  // stops here.
  const [, width, height] = drawing
    .match(/width="([\d.]+)" height="([\d.]+)"/)
    .map(Number)
  // The viewport takes whole numbers only, so 187.5 becomes 188 and the clip below cuts back to
  // the exact size.
  const page = await browser.newPage({
    deviceScaleFactor: dotsFor(width * height),
    viewport: {width: Math.ceil(width), height: Math.ceil(height)},
  })
  // One file is overwritten for each picture, which works because they are drawn one after
  // another.
  writeFileSync(html, head + drawing)
  await page.goto(`file://${html}`)
  // Without this wait the text could be captured in a fallback font. The empty then keeps the font
  // set from being passed back.
  await page.evaluate(() => document.fonts.ready.then(() => {}))
  mkdirSync(dirname(root + path), {recursive: true})
  await page.screenshot({
    path: root + path,
    omitBackground: true,
    clip: {x: 0, y: 0, width, height},
  })
  await page.close()
}
await browser.close()
