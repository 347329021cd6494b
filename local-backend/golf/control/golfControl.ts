/*
 * Offers the POST routes that move the golf season forward by hand. A route finds its contest,
 * changes it through the contest functions and then sends the events that tell the app. The change
 * has to come first, since the events carry the status and pass that result from it. Wrong states
 * are refused with an error code before anything is played, and the betting route repeats the same
 * start and finish steps until the wanted state is reached.
 */
import * as v from 'valibot'
import {accountByEmail} from '../../accounts/accountsWorld'
import type {Area, Backend} from '../../Backend'
import {notFound, Refusal} from '../../http/Refusal'
import {read} from '../../http/read'
import {closeContest} from '../contests/closeContest'
import {type Contest, currentRound, isOpen} from '../contests/contest'
import {contestWith} from '../contests/contestRoutes'
import {
  answerLiveQuestion,
  finishRound,
  openLiveQuestion,
  type Scored,
  startRound,
} from '../contests/rounds'
import {joinGroup} from '../joinGroup'
import {tellContest, tellGroup} from '../live'
import {ROUNDS} from '../season/tournaments'

/**
 * A request without a body passes as an empty object. Valibot drops unknown keys, so this also
 * reads the contest from bodies that carry other fields.
 */
const Where = v.optional(v.object({contestId: v.optional(v.string())}), {})

/**
 * At least two answers are needed. The first one pays 3/2 and the others 4/6, so their order
 * matters to the prices.
 */
const LiveQuestion = v.object({
  contestId: v.optional(v.string()),
  title: v.optional(v.string(), 'Does the leader make this putt?'),
  answers: v.optional(v.pipe(v.array(v.string()), v.minLength(2)), [
    'Yes',
    'No',
  ]),
  seconds: v.optional(v.pipe(v.number(), v.minValue(1)), 60),
})

const Betting = v.object({
  contestId: v.optional(v.string()),
  state: v.picklist(['preLiveBetting', 'liveBetting', 'postBetting']),
  round: v.optional(v.pipe(v.number(), v.minValue(1), v.maxValue(ROUNDS))),
})

/** The tournament that is on, unless another one is named. */
function contestFor(backend: Backend, contestId?: string): Contest {
  if (contestId) return contestWith(backend, contestId)
  // An active contest goes before an upcoming one, whatever their order in the map. Among equals
  // the one added first is taken.
  const contests = [...backend.world.golf.contests.values()]
  const contest =
    contests.find(({status}) => status === 'active') ??
    contests.find(({status}) => status === 'upcoming')
  if (!contest) throw notFound('A running contest', 'contest.19')
  return contest
}

function tellScored(
  backend: Backend,
  {id}: Contest,
  {pass, questionIds}: Scored,
): void {
  // The scoreboard event goes out before the leaderboard event, and both name the same pass.
  tellContest(backend, 'scoreboardUpdatedEvent', id, {pass})
  tellContest(backend, 'leaderboardCreatedEvent', id, {
    pass,
    scoreboardUpdated: true,
    changedQuestionIds: questionIds,
  })
}

const tellStatus = (backend: Backend, {id, status}: Contest) =>
  tellContest(backend, 'contestStatusUpdated', id, {newStatus: status})

function start(backend: Backend, contest: Contest): void {
  checkUnfinished(contest)
  // startRound overwrites the status, so the old one is kept for comparison. Only the first round
  // turns upcoming into active; later rounds send contestUpdated alone.
  const before = contest.status
  startRound(contest)
  if (contest.status !== before) tellStatus(backend, contest)
  tellContest(backend, 'contestUpdated', contest.id)
}

function finish(backend: Backend, contest: Contest): Scored {
  // Has to come before finishRound, which adds to roundsDone without a check of its own and would
  // count past ROUNDS.
  checkUnfinished(contest)
  const before = contest.status
  // This also works when the round was never started: finishRound sets the contest active itself,
  // so the status event can come from here too.
  const scored = finishRound(contest, backend.world.golf.golfers)
  if (contest.status !== before) tellStatus(backend, contest)
  tellContest(backend, 'contestUpdated', contest.id)
  tellScored(backend, contest, scored)
  return scored
}

function checkRunning(contest: Contest): void {
  if (isOpen(contest)) return
  throw new Refusal(400, 'contest.30', 'This tournament is not on')
}

function checkUnfinished({roundsDone}: Contest): void {
  if (roundsDone < ROUNDS) return
  throw new Refusal(400, 'contest.30', 'All rounds are played')
}

/**
 * Lets time pass in the golf season; each step sends its events. All take JSON,
 * and the tournament that is on when no `contestId` is named.
 *
 *     POST /control/golf/start-round      live betting begins
 *     POST /control/golf/live-question    {title?, answers?, seconds?} -> questionId
 *     POST /control/golf/answer-question  {questionId, answer?}, 0 is the first
 *     POST /control/golf/finish-round     its bets are settled, the next one opens
 *     POST /control/golf/betting          {state, round?}: plays on until then
 *     POST /control/golf/refuse-wager     {code}: the next one only
 *     POST /control/golf/close-contest    with its royales; the next one follows
 *     POST /control/golf/join             {groupId, email}: somebody joins a league
 */
export const golfControl: Area = (app, backend) => {
  const base = '/control/golf'
  // Shared by the routes that need an open contest. A closed one that is named in the body is
  // refused here, before the route does anything.
  const contestIn = (body: unknown) => {
    const contest = contestFor(backend, read(Where, body).contestId)
    checkRunning(contest)
    return contest
  }

  app.post(`${base}/start-round`, async request => {
    const contest = contestIn(request.body)
    start(backend, contest)
    return {contestId: contest.id}
  })

  app.post(`${base}/live-question`, async request => {
    const contest = contestIn(request.body)
    // A live question belongs to a round in play. If all rounds are done, start throws and no
    // question is made.
    if (!contest.isPlaying) start(backend, contest)
    const wanted = read(LiveQuestion, request.body ?? {})
    const {id} = openLiveQuestion(contest, backend.now(), wanted)
    const about = {questionId: id}
    tellContest(backend, 'questionCreated', contest.id, about)
    // The app reads a question when it hears that it has changed.
    tellContest(backend, 'questionUpdated', contest.id, about)
    return {contestId: contest.id, questionId: id}
  })

  app.post(`${base}/answer-question`, async request => {
    const Answer = v.object({
      questionId: v.string(),
      answer: v.optional(v.number(), 0),
    })
    const {questionId, answer} = read(Answer, request.body)
    // The question id alone finds the contest, since ids begin with that of their contest. No
    // contestId is read and the contest need not be the one that is on.
    const contest = [...backend.world.golf.contests.values()].find(
      ({questions}) => questions.has(questionId),
    )
    const question = contest?.questions.get(questionId)
    const choice = question?.choices[answer]
    // An answer beyond the list gives no choice and ends here, as does an unknown question.
    // Winner, duel and prop questions are kept out because the scores decide them.
    if (!contest || !choice || question.decision !== 'moment') {
      throw notFound('Live question', 'contest.18')
    }
    const scored = answerLiveQuestion(contest, question, choice.id)
    tellContest(backend, 'questionUpdated', contest.id, {
      questionId,
      newStatus: 'resolved',
    })
    tellScored(backend, contest, scored)
    return scored
  })

  app.post(`${base}/finish-round`, async request => {
    const contest = contestIn(request.body)
    return {contestId: contest.id, ...finish(backend, contest)}
  })

  app.post(`${base}/betting`, async request => {
    const {state, round} = read(Betting, request.body)
    const contest = contestIn(request.body)
    const wanted = round ?? currentRound(contest)
    // A function and not a value, because each finish changes the contest. A round already passed
    // counts as reached. For preLiveBetting the current round must not be in play, so asking for
    // it in the middle of round 2 without a round leads on to round 3.
    const isThere = () =>
      state === 'postBetting'
        ? contest.roundsDone === ROUNDS
        : currentRound(contest) >= wanted &&
          (state === 'liveBetting' || !contest.isPlaying)
    // From round 2, asking for preLiveBetting in round 4 finishes two rounds. The loop cannot run
    // forever: each turn adds a finished round, and finish throws once all are played.
    while (!isThere()) finish(backend, contest)
    // Finishing a round leaves the next one waiting, so live betting needs this last step.
    if (state === 'liveBetting' && !contest.isPlaying) start(backend, contest)
    return {contestId: contest.id, round: currentRound(contest)}
  })

  app.post(`${base}/refuse-wager`, async request => {
    const {code} = read(v.object({code: v.string()}), request.body)
    // Wildcards stand for the version and the contest, so the refusal is not tied to one contest
    // and the body names none.
    const path = '/api/*/contests/*/entries*'
    backend.faults.add({method: 'POST', path, status: 400, code, times: 1})
    return {}
  })

  app.post(`${base}/close-contest`, async request => {
    const contest = contestIn(request.body)
    const {golf} = backend.world
    const {questionIds, ended, next} = closeContest(golf, contest)
    // Read after closeContest, so that the events name the latest pass, including any made by the
    // closing.
    const pass = contest.passes.length
    tellStatus(backend, contest)
    tellScored(backend, contest, {pass, questionIds})
    for (const {id, status} of ended) {
      tellGroup(backend, 'groupStatusUpdated', id, {newStatus: status})
    }
    backend.streams.publish({
      kind: 'group',
      event: 'processedContestClosed',
      data: {contestId: contest.id},
    })
    // The last contest of the season has no successor. Then no event is sent and nextContestId is
    // missing from the JSON.
    if (next) tellStatus(backend, next)
    return {contestId: contest.id, nextContestId: next?.id}
  })

  app.post(`${base}/join`, async request => {
    const Joining = v.object({groupId: v.string(), email: v.string()})
    const {groupId, email} = read(Joining, request.body)
    const account = accountByEmail(backend.world.accounts, email)
    // An unknown address is refused before the group is touched.
    if (!account) throw notFound(email, 'usr.6')
    joinGroup(backend, groupId, account.id)
    return {}
  })
}
