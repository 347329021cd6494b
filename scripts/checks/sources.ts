import {readdirSync} from 'node:fs'
import {join} from 'node:path'

export const ROOMS = ['app', 'dfs', 'elimination-game', 'platform', 'services']

/** Everything that may reach the app's bundle, and the tests beside it. */
export const sources = ROOMS.flatMap(room =>
  readdirSync(room, {recursive: true, encoding: 'utf8'})
    .filter(file => /\.tsx?$/.test(file))
    .map(file => join(room, file)),
)
