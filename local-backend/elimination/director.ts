import * as v from 'valibot'
import type {Area, Backend} from '../Backend'
import {nextId} from '../fantasy/fantasyWorld'
import {payPrize} from '../fantasy/player'
import {read} from '../http/read'
import {
  addRivals,
  type EliminationGame,
  isRival,
  lastRound,
  makeGame,
  openRound,
  openWaitingRoom,
  resolveRound,
  SIDES,
  type Side,
  startGame,
  topScore,
} from './game'
import {choiceCounts, entryCounts, questionId} from './records'
import {tell} from './tell'

const seconds = v.pipe(v.number(), v.minValue(0))
const side = v.picklist(SIDES)

const WaitingRoom = v.optional(
  v.object({
    rivals: v.optional(v.number(), 11),
    hostStartSeconds: v.optional(seconds, 30),
  }),
  {},
)
const Flip = v.optional(v.object({answerSeconds: v.optional(seconds, 15)}), {})
const Result = v.object({result: side})
const Play = v.optional(
  v.object({
    ...WaitingRoom.wrapped.entries,
    ...Flip.wrapped.entries,
    results: v.optional(v.array(side), ['heads', 'tails', 'heads']),
    /** Between what the players see. */
    pauseSeconds: v.optional(seconds, 6),
  }),
  {},
)

type Settings<Schema extends v.GenericSchema> = v.InferOutput<Schema>

/** The studio: each call moves the game one step on and tells the players. */
function studio(backend: Backend) {
  const game = () => backend.world.elimination
  const inSeconds = (count: number) =>
    new Date(backend.now().getTime() + count * 1000)

  function tellRound(newStatus: string): void {
    const {number} = lastRound(game(), 'available', 'locked', 'resolved')
    tell(backend, 'bulkQuestionStatusUpdated', {
      questionGroupIdentifier: String(number),
      newStatus,
    })
  }

  function close(): void {
    game().status = 'closed'
    tell(backend, 'contestStatusUpdated', {newStatus: 'closed'})
  }

  return {
    /** A contest of its own, unless the one that is there still waits for its players. */
    nextGame(): EliminationGame {
      const last = game()
      if (last.status === 'upcoming' && !last.isWaitingRoomOpen) return last
      if (last.status !== 'closed') close()
      const next = makeGame(backend.now(), [last, ...last.earlier])
      backend.world.elimination = next
      return next
    },
    waitingRoom({rivals, hostStartSeconds}: Settings<typeof WaitingRoom>) {
      addRivals(game(), rivals)
      openWaitingRoom(game(), inSeconds(hostStartSeconds))
      tell(backend, 'contestUpdated')
      tell(backend, 'entriesCountUpdated', entryCounts(game()))
    },
    flip({answerSeconds}: Settings<typeof Flip>) {
      const isFirst = game().status !== 'active'
      startGame(game())
      const {number} = openRound(game(), backend.now(), answerSeconds)
      if (isFirst) tell(backend, 'contestStatusUpdated', {newStatus: 'active'})
      tell(backend, 'questionCreated', {questionId: questionId(game(), number)})
      tellRound('available')
      tell(backend, 'entryChoiceCountUpdated', choiceCounts(game(), number))
    },
    lock() {
      lastRound(game(), 'available').status = 'locked'
      tellRound('locked')
    },
    resolve(result: Side) {
      const {number} = resolveRound(game(), result)
      tellRound('resolved')
      tell(backend, 'leaderboardCreatedEvent', {pass: String(number)})
    },
    /** Who has most rounds right shares the prize, once. */
    end() {
      const {isEndShown, prizeCents} = game()
      const winners = [...game().entries.values()].filter(
        ({score}) => score === topScore(game()),
      )
      const winnings = Math.floor(prizeCents / winners.length)
      for (const winner of winners) {
        if (isEndShown || isRival(winner)) continue
        const {userId} = winner
        const id = nextId(backend.world.fantasy, 'prize')
        payPrize(backend, {userId, id, winnings})
      }
      game().isEndShown = true
      tell(backend, 'contestUpdated')
    },
    close,
  }
}

/**
 * The elimination game goes on; all take JSON, and all but the last give {}:
 *
 *     POST /control/elimination/waiting-room  {rivals?, hostStartSeconds?}
 *     POST /control/elimination/flip          {answerSeconds?}, opens a round
 *     POST /control/elimination/lock
 *     POST /control/elimination/resolve       {result: "heads" | "tails"}
 *     POST /control/elimination/end           the winners are shown
 *     POST /control/elimination/close         everybody leaves
 *     POST /control/elimination/play          a whole game by itself, see `Play`;
 *                                             gives the {link} that opens it
 */
export const director: Area = (app, backend) => {
  const host = studio(backend)
  let playingByItself: EliminationGame | undefined
  const step = (name: string, act: (body: unknown) => unknown) =>
    app.post(`/control/elimination/${name}`, async ({body}) => {
      playingByItself = undefined
      return act(body) ?? {}
    })

  step('waiting-room', body => host.waitingRoom(read(WaitingRoom, body)))
  step('flip', body => host.flip(read(Flip, body)))
  step('lock', host.lock)
  step('resolve', body => host.resolve(read(Result, body).result))
  step('end', host.end)
  step('close', host.close)

  step('play', body => {
    const {results, pauseSeconds, ...settings} = read(Play, body)
    const game = host.nextGame()
    playingByItself = game
    let at = (settings.hostStartSeconds + pauseSeconds / 2) * 1000
    /** Another game, a reset, or a step by hand ends it. */
    const then = (afterSeconds: number, act: () => void) => {
      at += afterSeconds * 1000
      setTimeout(() => {
        const isOn = backend.world.elimination === game
        if (isOn && playingByItself === game) act()
      }, at).unref()
    }
    host.waitingRoom(settings)
    for (const result of results) {
      then(0, () => host.flip(settings))
      then(settings.answerSeconds, host.lock)
      then(pauseSeconds / 2, () => host.resolve(result))
      at += pauseSeconds * 1000
    }
    then(0, host.end)
    then(pauseSeconds * 10, host.close)
    return {link: `vaskpelto://elimination-game/${game.contestId}`}
  })
}
