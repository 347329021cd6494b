/*
 * Stores uploaded profile pictures in the in-memory world and sends them back, and draws a
 * portrait for accounts by id. The upload puts the bytes in `world.pictures` and the same path in
 * `player.image`, and the profiles route rebuilds that path as its key.
 */
import multipart from '@fastify/multipart'
import type {Area} from '../Backend'
import {ownerOf} from '../http/bearer'
import {notFound, Refusal} from '../http/Refusal'
import {sendDrawing} from '../media/sendDrawing'
import {nextId} from './accountsWorld'
import {portrait} from './portrait'

const MAXIMUM_BYTES = 10 * 1024 * 1024

export const pictures: Area = (app, backend) => {
  app.register(multipart, {limits: {fileSize: MAXIMUM_BYTES, files: 1}})

  app.post('/api/v1/users/:userId/images/profile', async request => {
    const player = ownerOf(backend, request)
    const photo = request.isMultipart() ? await request.file() : undefined
    // The optional chaining lets one test cover a body that is not multipart, a form without a
    // file and a wrong field name.
    if (photo?.fieldname !== 'photo' || !photo.mimetype.startsWith('image/')) {
      throw new Refusal(400, 'usr.28', 'No picture came')
    }
    const world = backend.world.accounts
    const path = `/profiles/${nextId(world, 'picture')}`
    // The bytes are read before `set` runs, so a file over 10,485,760 bytes throws here and
    // `player.image` keeps its old path.
    world.pictures.set(path, {
      type: photo.mimetype,
      bytes: await photo.toBuffer(),
    })
    player.image = path
    return {publicUrl: path}
  })

  app.get<{Params: {name: string}}>(
    '/user-content/profiles/:name',
    async (request, reply) => {
      const path = `/profiles/${request.params.name}`
      const picture = backend.world.accounts.pictures.get(path)
      if (!picture) throw notFound('Picture')
      return reply.type(picture.type).send(picture.bytes)
    },
  )

  app.get<{Params: {name: string}}>(
    '/user-content/avatars/:name',
    async (request, reply) => {
      const id = request.params.name.replace(/\.svg$/, '')
      const account = backend.world.accounts.accounts.get(id)
      return sendDrawing(reply, portrait(account?.username ?? '?'))
    },
  )
}
