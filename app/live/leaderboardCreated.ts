import {res} from '@app/constants/res'
import {gathered} from '@app/loading/gathered'
import {untilRead} from '@app/loading/untilRead'
import type {GolfThunk} from '@app/store'
import {newestContests, newestEntries, newestQuestions} from '@app/store/newest'
import {selectUserId} from '@app/store/selectors'
import {addChoices} from '@app/store/slices/choices'
import {updateContest} from '@app/store/slices/contests'
import {addEntries} from '@app/store/slices/entries'
import {addLeaderboards} from '@app/store/slices/pgaLeaderboards'
import {addQuestions} from '@app/store/slices/questions'
import {makeLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {isDefined} from '@platform/values/isDefined'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {ENUMS} from '@services/shared/enums'
import type {GolfChoice, Pass} from '@services/shared/records'
import type {ContestEvent} from './contestEvents'

const {full, tracking} = ENUMS.views

/** What the reloads are asked with; each takes what it needs. */
type Scored = {
  contestId: string
  pass: Pass
  userId: string
  questionIds: readonly string[]
}

/** The changed ones of earlier scorings too, until they are read. */
const unreadQuestions = new Set<string>()

const reloads = {
  contest:
    ({contestId}: Scored): GolfThunk =>
    async dispatch => {
      const [contest] = await newestContests.read(async () => {
        const {contest} = await answered(
          managers
            .get('contestManager')
            .getContest({contestId, view: res.BackendViews.RoyaleWithCheese}),
        )
        return contest && [contest]
      })
      if (contest) dispatch(updateContest({contest}))
    },

  entries:
    ({contestId, pass, userId}: Scored): GolfThunk =>
    async dispatch => {
      const entries = await newestEntries.read(async () => {
        const answer = await answered(
          managers
            .get('entriesManager')
            .getContestUserEntries({pass, contestId, userId, view: tracking}),
        )
        return answer.entries
      })
      dispatch(addEntries({entries}))
    },

  scoreboards:
    ({contestId, pass}: Scored): GolfThunk =>
    async dispatch => {
      const {scoreboards} = await answered(
        managers.get('contestManager').getContestScoreboards({contestId, pass}),
      )
      if (scoreboards?.length) {
        dispatch(addLeaderboards({leaderboards: scoreboards}))
      }
    },

  /** All of them or none, so that no screen mixes two scorings. */
  questions:
    ({contestId, pass, questionIds}: Scored): GolfThunk =>
    async dispatch => {
      const contestManager = managers.get('contestManager')
      const choices: GolfChoice[] = []
      const questions = await newestQuestions.read(async () => {
        const answers = await Promise.all(
          questionIds.map(questionId =>
            answered(
              contestManager.getQuestionWithJson({
                contestId,
                questionId,
                pass,
                scope: full,
                view: tracking,
              }),
            ),
          ),
        )
        if (answers.some(({error}) => error)) return undefined
        choices.push(...answers.flatMap(answer => answer.choices ?? []))
        return answers.map(({question}) => question).filter(isDefined)
      })
      if (questions.length > 0) dispatch(addQuestions({questions}))
      if (choices.length > 0) dispatch(addChoices({choices}))
      for (const id of questionIds) unreadQuestions.delete(id)
    },
} as const satisfies Record<string, (scored: Scored) => GolfThunk>

export type ScoringReload = keyof typeof reloads

const latest: Record<ScoringReload, ReturnType<typeof makeLatest>> = {
  contest: makeLatest(),
  entries: makeLatest(),
  scoreboards: makeLatest(),
  questions: makeLatest(),
}

/** What a new scoring has changed. */
export function scoringReloads(
  {contestId, scoreboardUpdated, changedQuestionIds}: ContestEvent,
  userId: string | null | undefined,
): ScoringReload[] {
  const isChanged: Record<ScoringReload, boolean> = {
    contest: !!contestId,
    entries: !!contestId && !!userId,
    scoreboards: scoreboardUpdated === true,
    questions: !!changedQuestionIds?.length,
  }
  return (Object.keys(isChanged) as ScoringReload[]).filter(
    reload => isChanged[reload],
  )
}

/** One for each contest, with its newest pass and all that has changed. */
export function joinedScorings(events: readonly ContestEvent[]) {
  const byContest = new Map<string | undefined, ContestEvent>()
  for (const event of events) {
    const earlier = byContest.get(event.contestId)
    byContest.set(event.contestId, {
      ...event,
      scoreboardUpdated: [earlier, event].some(one => one?.scoreboardUpdated),
      changedQuestionIds: [
        ...new Set([
          ...(earlier?.changedQuestionIds ?? []),
          ...(event.changedQuestionIds ?? []),
        ]),
      ],
    })
  }
  return [...byContest.values()]
}

/**
 * The reloads run side by side. All phones ask at that moment, so the server may need a few
 * attempts for one; the next scoring takes its place.
 */
export const reloadScored =
  (event: ContestEvent): GolfThunk =>
  async (dispatch, getState) => {
    const {questions} = getState()
    const userId = selectUserId(getState())
    const {contestId = '', pass = ''} = event
    // A round settles hundreds of questions; no screen shows those that were
    // never loaded.
    for (const id of event.changedQuestionIds ?? []) {
      if (id in questions) unreadQuestions.add(id)
    }
    const changedQuestionIds = [...unreadQuestions]
    const scored = {
      contestId,
      pass,
      userId: userId ?? '',
      questionIds: changedQuestionIds,
    }
    for (const reload of scoringReloads(
      {...event, changedQuestionIds},
      userId,
    )) {
      const read = () => dispatch(reloads[reload](scored))
      start(latest[reload](signal => untilRead(read, signal)))
    }
  }

export const leaderboardCreated = gathered(
  (events: ContestEvent[]): GolfThunk =>
    async dispatch => {
      for (const event of joinedScorings(events)) {
        await dispatch(reloadScored(event))
      }
    },
)
