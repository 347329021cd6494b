// All drawings beside each other, on light and dark ground: `node tools/artwork/sheet.mjs`
// writes contact-sheet.png into the system's folder for temporary files.
import {readdirSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {fileURLToPath} from 'node:url'
import {chromium} from '@playwright/test'
import {build} from 'esbuild'

/**
 * Ends with a slash, which the paths built from it rely on.
 */
const root = fileURLToPath(new URL('../../', import.meta.url))
const apart = [
  'index.ts',
  'VaskLogo.tsx',
  'ProductSelect.tsx',
  'Gradient.tsx',
  'Lettering.tsx',
  'dots.ts',
  'drawing.tsx',
  'brandStyles.ts',
]
/**
 * The pattern allows no second dot and no folder, so a name like Some.test.tsx is passed over.
 */
const files = readdirSync(`${root}dfs/icons`).filter(
  file => /^\w+\.tsx?$/.test(file) && !apart.includes(file),
)

/**
 * Source text for the bundler, with one import for each icon file. Every export except JCBString
 * is rendered as a component, so an export that is none belongs in a file listed above. Most
 * drawings appear at 64 and again at 20; the big and wide ones appear once. The entries in props
 * are spread last and win over the common values.
 */
const page = `
import {createRoot} from 'react-dom/client'
import {createElement as h} from 'react'
${files.map((file, i) => `import * as family${i} from './dfs/icons/${file}'`).join('\n')}
const families = {${files.map((file, i) => `'${file}': family${i}`)}}
const props = {
  HelmetIcon: {helmetColor: '#274863', primaryColor: '#FF5BED', facemaskColor: '#8FF6F8', jerseyNumber: '23'},
  BasketballJerseyIcon: {fillColor: '#274863', accentColor: '#8FF6F8', jerseyNumber: '7'},
  MultiSportAnswer: {title: 'Kansas City', answer: 'Buffalo', points: '+20 pts'},
  MultiSportSummaryChoice: {label: '3'},
  PlayerBackground: {height: 60},
}
const big = /Svg$|Soon|ReloadIcon|UpdateIcon|NotFound|NotificationA|NotificationB|Placeholder$|NoQuest|Support/
const wide = /^MultiSport/
function Sheet({ground, ink}) {
  return h('section', {style: {background: ground, color: ink}}, Object.values(families).flatMap(family =>
    Object.entries(family).filter(([name]) => name !== 'JCBString').map(([name, Drawing]) => {
      const width = wide.test(name) ? 312 : big.test(name) ? 260 : 64
      const small = big.test(name) || wide.test(name) ? null : h(Drawing, {width: 20, color: ink, fill: ink, ...props[name]})
      return h('figure', {key: name}, h('div', null, h(Drawing, {width, color: ink, fill: ink, ...props[name]}), small), h('figcaption', null, name))
    })))
}
const grounds = location.hash === '#dark' ? ['#12303f', '#fff'] : ['#fff', '#1B4966']
createRoot(document.getElementById('root')).render(h(Sheet, {ground: grounds[0], ink: grounds[1]}))
`

/**
 * The page's code has no file, so resolveDir tells where its relative imports start. The result
 * stays in memory as a plain script, and the banner gives packages that read process at run time
 * something to find. Extensions are tried in order, so a .web file wins over its plain namesake.
 */
const {outputFiles} = await build({
  stdin: {contents: page, resolveDir: root, loader: 'jsx'},
  bundle: true,
  write: false,
  jsx: 'automatic',
  format: 'iife',
  banner: {js: 'var process = {env: {}};'},
  define: {
    'process.env.NODE_ENV': '"production"',
    global: 'window',
    __DEV__: 'false',
  },
  resolveExtensions: [
    '.web.tsx',
    '.web.ts',
    '.web.js',
    '.tsx',
    '.ts',
    '.js',
    '.json',
  ],
  mainFields: ['browser', 'module', 'main'],
  loader: {'.js': 'jsx', '.png': 'dataurl', '.ttf': 'dataurl'},
  alias: {'react-native': 'react-native-web'},
  plugins: [
    {
      name: 'edition',
      setup(bundler) {
        // Replaces the content of that module with a fixed product, whatever the file on disk
        // holds.
        bundler.onLoad({filter: /enums\/productId\.ts$/}, () => ({
          contents: "export const productId = 'pelto'",
        }))
      },
    },
  ],
})

const font = name => `${root}platform/fonts/files/${name}.ttf`
const html = join(tmpdir(), 'contact-sheet.html')
// A closing script tag inside the bundle would end the element early. The added backslash hides it
// from the HTML parser and changes nothing within a JavaScript string.
writeFileSync(
  html,
  `<meta charset="utf-8"><style>
@font-face{font-family:"Roboto Condensed";src:url("${font('RobotoCondensed-Bold')}")}
@font-face{font-family:Teko;src:url("${font('Teko-Bold')}")}
body{margin:0}section{display:flex;flex-wrap:wrap;padding:12px;gap:10px 14px}
figure{margin:0}figure>div{display:flex;align-items:end;gap:8px}figcaption{font:10px sans-serif;padding-top:3px}
</style><div id="root"></div><script>${outputFiles[0].text.replaceAll('</script', '<\\/script')}</script>`,
)

/**
 * Without the variable the path is undefined and Playwright starts its own browser.
 */
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM_PATH,
})
for (const ground of ['light', 'dark']) {
  // A new tab for each ground, because a change of the hash alone would not run the script again.
  const tab = await browser.newPage({
    viewport: {width: 1500, height: 900},
    deviceScaleFactor: 1.3,
  })
  // Errors in the page are printed but don't stop the run, so a picture is still taken.
  tab.on('pageerror', error => console.error(error.stack))
  await tab.goto(`file://${html}#${ground}`)
  // React draws after the call to render has returned, so the load event alone is too early.
  await tab.waitForTimeout(300)
  const path = join(tmpdir(), `contact-sheet-${ground}.png`)
  await tab.screenshot({path, fullPage: true})
  console.log(path)
}
// An open browser would keep Node from ending.
await browser.close()
