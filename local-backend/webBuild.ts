/*
 * Serves an exported web app from a directory: files under their own paths, and index.html for
 * paths without an extension, so that the app can show the screen itself. One wildcard route
 * decides between them and leaves the back-end's own prefixes alone. `sendFile` reads a file whole
 * and gives it its type and cache life.
 */
import {readFile} from 'node:fs/promises'
import {extname, join, normalize, sep} from 'node:path'
import type {FastifyInstance, FastifyReply} from 'fastify'

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
}

const NOT_PAGES = /^\/(api|control|localization|media|streams|user-content)\//
/**
 * At least 20 hex digits between a dot or dash and a dot, as in `entry-0123456789abcdef0123.js`.
 * Such a name changes with its content, so it may be cached for a year.
 */
const HASHED = /[.-][0-9a-f]{20,}\./

/** The exported web app; an address that is no file is one of its screens. */
export function webBuild(app: FastifyInstance, root: string): void {
  async function sendFile(reply: FastifyReply, name: string) {
    const file = normalize(join(root, name))
    // `normalize` has resolved any `..` by now, so a path that climbs out no longer begins with
    // the root. The separator keeps a sibling such as `dist-old` from passing for `dist`.
    if (!file.startsWith(normalize(root + sep))) return
    const bytes = await readFile(file).catch(() => undefined)
    if (!bytes) return
    const life = HASHED.test(name)
      ? 'public, max-age=31536000, immutable'
      : 'no-cache'
    return reply
      .type(TYPES[extname(file)] ?? 'application/octet-stream')
      .header('cache-control', life)
      .send(bytes)
  }

  app.get<{Params: {'*': string}}>('/*', async (request, reply) => {
    const path = `/${request.params['*']}`
    // Without this an unknown API address would be answered with the app's page.
    if (NOT_PAGES.test(path)) return reply.callNotFound()
    const sent = path !== '/' && (await sendFile(reply, path))
    // A missing `/logo.png` is answered as not found, while `/contest/5` goes on to index.html.
    const isFile = extname(path) !== ''
    if (sent || isFile) return sent || reply.callNotFound()
    return (await sendFile(reply, 'index.html')) ?? reply.callNotFound()
  })
}
