// Writes the drawings' outlines: `node tools/artwork/build.mjs [name …]`
import {spawnSync} from 'node:child_process'
import {readdirSync, writeFileSync} from 'node:fs'
import {outline} from './shapes.mjs'

/**
 * Found from this script's own place, not from the working directory. The slash at the end makes
 * file names resolve inside the folder.
 */
const recipes = new URL('drawings/', import.meta.url)
const artwork = new URL('../../dfs/icons/artwork/', import.meta.url)

/**
 * A shape is known by its makeAsWinding method; the ?. lets null and undefined through as no
 * shape.
 */
const isShape = value => typeof value?.makeAsWinding === 'function'

/**
 * Writes a value as source text: a shape as its quoted outline, an array item by item, so shapes
 * may sit inside it, and the rest as JSON.
 */
function literal(value) {
  if (isShape(value)) return `'${outline(value)}'`
  if (Array.isArray(value)) return `[${value.map(literal)}]`
  return JSON.stringify(value)
}

/**
 * Names are given without .mjs; with none given, every drawing is written.
 */
const wanted = process.argv.slice(2)
for (const file of readdirSync(recipes).sort()) {
  const name = file.replace('.mjs', '')
  if (wanted.length && !wanted.includes(name)) continue
  const shapes = await import(new URL(file, recipes))
  const lines = Object.entries(shapes).map(([key, value]) => {
    // A const string keeps its literal type by itself; other values need as const for that.
    const end = isShape(value) ? '' : ' as const'
    return `export const ${key} = ${literal(value)}${end}`
  })
  writeFileSync(new URL(`${name}.ts`, artwork), `${lines.join('\n')}\n`)
}
spawnSync('npx', ['biome', 'format', '--write', artwork.pathname], {
  stdio: 'inherit',
})
