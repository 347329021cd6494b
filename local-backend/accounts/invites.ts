/*
 * Makes, lists and accepts invites to leagues, kept in the accounts world by id. Making one needs
 * a known league. Accepting one finds it by code or id, checks its limits, joins the player to the
 * group and then records the acceptance, which counts towards the limit.
 */
import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {joinGroup} from '../golf/joinGroup'
import {bearerOf, playerOf} from '../http/bearer'
import {notFound, Refusal} from '../http/Refusal'
import {read, textOf} from '../http/read'
import {type Invite, nextCode, nextId} from './accountsWorld'

const NewInvite = v.object({
  type: v.string(),
  groupId: v.string(),
  emailAddress: v.optional(v.string()),
  username: v.optional(v.string()),
  code: v.optional(v.string()),
  maxAcceptance: v.optional(v.number()),
  expirationDate: v.optional(v.string()),
})

const Answer = v.object({
  code: v.optional(v.string()),
  inviteId: v.optional(v.string()),
})

export function makeInvite(
  backend: Backend,
  invitedBy: string,
  given: v.InferOutput<typeof NewInvite>,
): Invite {
  const world = backend.world.accounts
  const id = nextId(world, 'invite')
  // The given fields come first, so the server's own override them. A given code is kept;
  // otherwise one is drawn from the same counter as the id. In a new world that makes the id
  // "invite-new-1" and, from counter 2, the code 120080.
  const invite: Invite = {
    ...given,
    _id: id,
    code: given.code ?? nextCode(world),
    branchLink: `https://pelto.test/invite/${id}`,
    invitedBy,
    acceptedBy: [],
  }
  world.invites.set(id, invite)
  return invite
}

function inviteOf(
  backend: Backend,
  {code, inviteId}: v.InferOutput<typeof Answer>,
): Invite {
  const invites = [...backend.world.accounts.invites.values()]
  // A code takes precedence over an id. With neither, no invite matches and the answer is 404.
  const invite = invites.find(known =>
    code ? known.code === code : known._id === inviteId,
  )
  if (!invite) throw new Refusal(404, 'usr.41', 'Invite not found')
  const {maxAcceptance, expirationDate, acceptedBy} = invite
  // With a limit of 2, the third acceptance is refused. A missing limit, or 0, means no limit.
  const isUsedUp = maxAcceptance && acceptedBy.length >= maxAcceptance
  const isOver = expirationDate && new Date(expirationDate) < backend.now()
  if (isUsedUp || isOver) {
    throw new Refusal(400, 'usr.38', 'This invite has been claimed')
  }
  return invite
}

export const invites: Area = (app, backend) => {
  app.get('/api/v2/users/invites', async request => {
    bearerOf(backend, request)
    const groupId = textOf(request.query, 'groupId')
    const type = textOf(request.query, 'type')
    // Used-up and expired invites are listed too, as only accepting looks at the limits. Without a
    // type, invites of all types are returned.
    const all = [...backend.world.accounts.invites.values()]
    return {
      invites: all.filter(
        invite => invite.groupId === groupId && (!type || invite.type === type),
      ),
    }
  })

  app.post('/api/v2/users/invites', async request => {
    const player = playerOf(backend, request)
    const wanted = read(NewInvite, request.body)
    if (!backend.world.golf.groups.has(wanted.groupId)) {
      throw notFound('League', 'usr.39')
    }
    return makeInvite(backend, player.id, wanted)
  })

  app.post('/api/v2/users/invites/accept', async request => {
    const player = playerOf(backend, request)
    const invite = inviteOf(backend, read(Answer, request.body))
    // Joining comes first: should it throw, the acceptance is not recorded and uses up no place.
    joinGroup(backend, invite.groupId, player.id)
    invite.acceptedBy.push(player.id)
    return {invite}
  })
}
