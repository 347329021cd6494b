import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'

export const ROOMS = ['app', 'dfs', 'elimination-game', 'platform', 'services']

/** Everything that may reach the app's bundle, and the tests beside it. */
export const sources = ROOMS.flatMap(room =>
  readdirSync(room, {recursive: true, encoding: 'utf8'})
    .filter(file => /\.tsx?$/.test(file))
    .map(file => join(room, file)),
)

/** A file's code, in which names like `${TEXTS}.title` are whole. */
export function readNamed(file: string): string {
  const code = readFileSync(file, 'utf8')
  const named = [...code.matchAll(/const (\w+) = ['"`]([^'"`]+)/g)]
  // From the last one, since a name may begin with one above it.
  return named.reduceRight(
    (read, [, name, text = '']) => read.replaceAll(`\${${name}}`, text),
    code,
  )
}
