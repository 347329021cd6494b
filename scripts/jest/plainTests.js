const {existsSync, readdirSync, readFileSync, statSync} = require('node:fs')
const {builtinModules} = require('node:module')
const {dirname, join} = require('node:path')

const ROOT = join(__dirname, '../..')
const ROOMS = [
  'app',
  'dfs',
  'elimination-game',
  'local-backend',
  'platform',
  'scripts',
  'services',
]

/** What runs in Node as it is. Any other package may ask for React Native. */
const PLAIN_PACKAGES =
  /^(lodash|dayjs|decimal\.js|uuid|pluralize|eventsource-parser|valibot|fastify|@fastify|@reduxjs|axios)(\/|$)/

/** Only the other tests' set-up makes it. */
const SET_UP = join(ROOT, 'dfs/setup/LibrarySetup.ts')

const isFile = path => existsSync(path) && statSync(path).isFile()
const ENDINGS = ['', '.ts', '.tsx', '/index.ts', '/index.tsx']

function fileOf(name, from) {
  const path = name.startsWith('.')
    ? join(dirname(from), name)
    : join(ROOT, name.slice(1))
  return ENDINGS.map(ending => path + ending).find(isFile)
}

const imports = /(?:from|import|import\(|require\(|mock\()\s*'([^']+)'/g
const isOurs = name =>
  /^(\.|@(app|assets|dfs|elimination-game|platform|services)\/)/.test(name)

const neighbours = new Map()

/** The files that one imports, or nothing when it may need React Native. */
function readNeighbours(file) {
  if (!/\.ts$/.test(file)) return /\.json$/.test(file) ? [] : undefined
  const text = readFileSync(file, 'utf8').replace(
    /^(import|export) type [^']*'[^']+'/gm,
    '',
  )
  const found = []
  for (const [, name] of text.matchAll(imports)) {
    if (isOurs(name)) {
      const path = fileOf(name, file)
      if (!path || path === SET_UP) return undefined
      found.push(path)
    } else if (
      !name.startsWith('node:') &&
      !builtinModules.includes(name) &&
      !PLAIN_PACKAGES.test(name)
    ) {
      return undefined
    }
  }
  return found
}

function isPlain(test) {
  const seen = new Set([test])
  for (const file of seen) {
    if (!neighbours.has(file)) neighbours.set(file, readNeighbours(file))
    const next = neighbours.get(file)
    if (!next) return false
    for (const path of next) seen.add(path)
  }
  return true
}

/** The tests that reach no module of React Native, whichever way one follows. */
exports.plainTests = () =>
  ROOMS.flatMap(room =>
    readdirSync(join(ROOT, room), {recursive: true, encoding: 'utf8'})
      .filter(file => file.endsWith('.test.ts'))
      .map(file => join(ROOT, room, file)),
  ).filter(isPlain)
