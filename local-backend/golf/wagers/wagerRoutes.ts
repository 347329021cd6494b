/*
 * Lists the wagers of a contest by entry, by question or by player. Every route starts from
 * `placedIn`, which gathers them newest first, then narrows the list by entry, pass, question or
 * result. What is left becomes JSON through `recordsOf`; paged routes cut the list before that, so
 * records are made for one page only. The pass in a path decides both which wagers count and,
 * where it is handed on, how they are scored.
 */
import type {FastifyReply, FastifyRequest} from 'fastify'
import groupBy from 'lodash/groupBy'
import type {Area} from '../../Backend'
import {pageWithHeaders} from '../../http/paging'
import {pageOf} from '../../http/read'
import {contestOf, GOLF} from '../contests/contestRoutes'
import {entriesIn} from './entries'
import {type Entry, type Wager, wagerScore} from './entry'
import {wagerRecord} from './records'

/** So many wagers of a question stand on its card. */
const TOP_WAGERS = 3

type Params = Record<string, string>
type Placed = {entry: Entry; wager: Wager}

/**
 * No ids means everybody; 'a,b' lets through exactly a and b.
 */
const isNamed = (ids: string | undefined, id: string) =>
  !ids || ids.split(',').includes(id)

export const wagerRoutes: Area = (app, backend) => {
  const base = '/api/v1/wagers/contests/:contestId'
  const group = `${base}/groups/:groupId`
  const paged = 'p/page/:page/count/:count'

  /** The newest first. */
  function placedIn(request: FastifyRequest): Placed[] {
    // One path names a single `userId`, others a list in `userIds` or neither. The path by entry
    // has no `groupId`, so that is undefined there.
    const {groupId, userIds, userId} = request.params as Params
    const {id} = contestOf(backend, request)
    // `flatMap` makes a new array, so sorting and reversing leave `entry.wagers` in order. The
    // wagers of one bet share a `placedAt`; as the sort is stable, reversing afterwards puts the
    // last of them first, which a descending sort wouldn't do.
    return entriesIn(backend.world.golf, id, groupId)
      .filter(entry => isNamed(userId ?? userIds, entry.userId))
      .flatMap(entry => entry.wagers.map(wager => ({entry, wager})))
      .sort(
        (one, other) =>
          one.wager.placedAt.getTime() - other.wager.placedAt.getTime(),
      )
      .reverse()
  }

  // Without a readable pass this is 0, and `placedBefore` then lets nothing through.
  const passOf = (request: FastifyRequest) =>
    Number((request.params as Params).pass) || 0

  /** Wagers that are newer than the pass are not in it. */
  const placedBefore = (request: FastifyRequest) =>
    placedIn(request).filter(
      ({wager}) => wager.placedAfterPass < passOf(request),
    )

  const recordsOf = (
    request: FastifyRequest,
    placed: Placed[],
    pass?: number,
  ) =>
    placed.map(({entry, wager}) =>
      wagerRecord(contestOf(backend, request), entry, wager, pass),
    )

  // The count is of whatever `all` holds: wagers on most paths, questions in the groupings.
  // Without a usable count a page has 10.
  const wantedPage = <Item>(
    {params}: FastifyRequest,
    reply: FastifyReply,
    all: Item[],
  ) => pageWithHeaders(reply, all, pageOf(params, 10))

  // An empty result means that the wager is still undecided: the pending and completed lists both
  // test for that.
  const resultOf = (request: FastifyRequest, {wager}: Placed, pass?: number) =>
    wagerScore(contestOf(backend, request), wager, pass).wagerResult

  app.get(`${base}/entries/:entryId/${paged}`, GOLF, async (request, reply) => {
    const {entryId} = request.params as Params
    const own = placedIn(request).filter(({entry}) => entry.id === entryId)
    const {items} = wantedPage(request, reply, own)
    return {wagers: recordsOf(request, items)}
  })

  for (const users of ['', '/:userIds']) {
    app.get(
      `${group}/passes/:pass/${paged}/userIds${users}/groupings.json`,
      GOLF,
      async (request, reply) => {
        // `groupBy` keeps the order within a group, so the first wagers of a question are its
        // newest. Questions with ids like `golf-6-q6` also stay in the order of their newest
        // wager.
        const byQuestion = Object.entries(
          groupBy(placedBefore(request), ({wager}) => wager.questionId),
        )
        const {items} = wantedPage(request, reply, byQuestion)
        // Four wagers on a question give three records and `hasMoreWagers` true; three give false.
        return {
          wagerGroupings: items.map(([questionId, placed]) => ({
            questionId,
            topWagers: recordsOf(
              request,
              placed.slice(0, TOP_WAGERS),
              passOf(request),
            ),
            hasMoreWagers: placed.length > TOP_WAGERS,
          })),
        }
      },
    )
  }

  for (const users of ['', '/userIds/:userIds']) {
    app.get(
      `${group}/questions/:questionId/passes/:pass/${paged}${users}/wagers.json`,
      GOLF,
      async (request, reply) => {
        const {questionId} = request.params as Params
        const placed = placedBefore(request).filter(
          ({wager}) => wager.questionId === questionId,
        )
        const {items} = wantedPage(request, reply, placed)
        return {wagers: recordsOf(request, items, passOf(request))}
      },
    )
  }

  const user = `${group}/users/:userId`

  app.get(`${user}/createdSincePass/:pass`, GOLF, async request => {
    // The other side of `placedBefore`: for pass 1, a wager with `placedAfterPass` 1 is here and
    // one with 0 is not.
    const recent = placedIn(request).filter(
      ({wager}) => wager.placedAfterPass >= passOf(request),
    )
    // The list puts the one that comes last on top.
    return {wagers: recordsOf(request, recent.reverse())}
  })

  app.get(`${user}/pending`, GOLF, async request => {
    const open = placedIn(request).filter(placed => !resultOf(request, placed))
    return {wagers: recordsOf(request, open)}
  })

  app.get(
    `${user}/passes/:pass/${paged}/completed.json`,
    GOLF,
    async (request, reply) => {
      // The same pass decides which wagers are done and scores their records, so that the two
      // agree.
      const pass = passOf(request)
      const done = placedIn(request).filter(placed =>
        resultOf(request, placed, pass),
      )
      const {items} = wantedPage(request, reply, done)
      return {wagers: recordsOf(request, items, pass)}
    },
  )
}
