/*
 * Turns the news of a scoring into up to four reloads. leaderboardCreated narrows the changed
 * questions to those in the store, notes them with the pass in the module-wide unread map, lets
 * scoringReloads choose what applies and starts a delayed read of each without waiting for it. The
 * questions reload takes its ids and pass from unread when it begins, so that several scorings end
 * in one reading; entries and scoreboards use the pass they were started with.
 */
import {res} from '@app/constants/res'
import {load} from '@app/loading/load'
import type {GolfThunk} from '@app/store'
import {contestNews, entryNews, questionNews} from '@app/store/news'
import {selectUserId} from '@app/store/selectors'
import {addChoices} from '@app/store/slices/choices'
import {updateContest} from '@app/store/slices/contests'
import {addEntries} from '@app/store/slices/entries'
import {addLeaderboards} from '@app/store/slices/pgaLeaderboards'
import {addQuestions} from '@app/store/slices/questions'
import {start} from '@platform/async/start'
import {isFinal} from '@platform/http/refusals'
import {readSoon} from '@platform/reads'
import {isDefined} from '@platform/values/isDefined'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {ENUMS} from '@services/shared/enums'
import type {GolfChoice, Pass} from '@services/shared/records'
import {required} from '@services/shared/required'
import type {ContestEvent} from './contestEvents'

const {full, tracking} = ENUMS.views

/** What the reloads are asked with; each takes what it needs. */
type Scored = {contestId: string; pass: Pass; userId: string}

/** By contest, what its scorings have changed and nobody has begun to read. */
const unread = new Map<string, {ids: Set<string>; newestPass: Pass}>()

const reloads = {
  contest:
    ({contestId}: Scored): GolfThunk =>
    async dispatch => {
      await contestNews.read(
        async () => {
          const {contest} = await answered(
            managers
              .get('contestManager')
              .getContest({contestId, view: res.BackendViews.RoyaleWithCheese}),
          )
          return [required(contest)]
        },
        ([contest]) => dispatch(updateContest({contest})),
      )
    },

  // Runs only with a user: scoringReloads leaves it out without one, so the '' put in for a
  // missing userId doesn't get here.
  entries:
    ({contestId, pass, userId}: Scored): GolfThunk =>
    async dispatch => {
      await entryNews.read(
        async () => {
          const answer = await answered(
            managers
              .get('entriesManager')
              .getContestUserEntries({pass, contestId, userId, view: tracking}),
          )
          return required(answer.entries)
        },
        entries => dispatch(addEntries({entries})),
      )
    },

  scoreboards:
    ({contestId, pass}: Scored): GolfThunk =>
    async dispatch => {
      const {scoreboards} = await answered(
        managers.get('contestManager').getContestScoreboards({contestId, pass}),
      )
      dispatch(addLeaderboards({leaderboards: scoreboards}))
    },

  /** All of them or none, so that no screen mixes two scorings. */
  questions:
    ({contestId}: Scored): GolfThunk =>
    async dispatch => {
      // The entry is there because leaderboardCreated sets it before it starts this reload, and
      // nothing removes entries. If pass 1 changed a and pass 2 changed b before the reading
      // began, both are asked for with pass 2.
      const {ids, newestPass: pass} = unread.get(contestId)!
      // A copy, since the set is emptied next and later scorings add to that same set.
      const questionIds = [...ids]
      // One that changes once more while it is read is unread again.
      ids.clear()
      const contestManager = managers.get('contestManager')
      // The reading hands on only questions, so the choices of the same answers reach the storing
      // step through this list.
      const choices: GolfChoice[] = []
      const reading = questionNews.read(
        async () => {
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
          choices.push(...answers.flatMap(answer => answer.choices ?? []))
          return answers.map(({question}) => question).filter(isDefined)
        },
        questions => {
          dispatch(addQuestions({questions}))
          dispatch(addChoices({choices}))
        },
      )
      try {
        await reading
      } catch (failure) {
        // Without this the emptied set would leave the next run nothing to ask for. ids is still
        // the set in unread, as leaderboardCreated carries it over, so questions that changed
        // meanwhile stay in it too. After a final refusal they aren't put back.
        if (!isFinal(failure)) for (const id of questionIds) ids.add(id)
        throw failure
      }
    },
} as const satisfies Record<string, (scored: Scored) => GolfThunk>

export type ScoringReload = keyof typeof reloads

/** What a new scoring has changed. */
export function scoringReloads(
  {contestId, scoreboardUpdated, changedQuestionIds}: ContestEvent,
  userId: string | null | undefined,
): ScoringReload[] {
  // The type demands an answer for every reload, so a new one can't be forgotten here. A missing
  // scoreboardUpdated counts as no, and so does an empty list of questions.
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

/** The reloads run side by side; those of scorings that come together are one, of the newest. */
export const leaderboardCreated =
  (event: ContestEvent): GolfThunk =>
  async (_, getState) => {
    const {questions} = getState()
    const userId = selectUserId(getState())
    const {contestId = '', pass = ''} = event
    // A round settles hundreds of questions; no screen shows those that were
    // never loaded.
    const changedQuestionIds = event.changedQuestionIds?.filter(
      id => id in questions,
    )
    // The set outlives the scoring, because a running reload may still put failed ids back into
    // it. Only the pass is replaced, even if this scoring changed no question.
    const ids = unread.get(contestId)?.ids ?? new Set()
    unread.set(contestId, {ids, newestPass: pass})
    for (const id of changedQuestionIds ?? []) ids.add(id)

    const scored = {contestId, pass, userId: userId ?? ''}
    // The narrowed ids take the place of the event's, so a scoring that changed only questions
    // never loaded starts no questions reload.
    for (const reload of scoringReloads(
      {...event, changedQuestionIds},
      userId,
    )) {
      const work = () => reloads[reload](scored)
      // The key names the reload and the contest but not the pass; with the pass in it, scorings
      // in quick succession would no longer be joined.
      start(readSoon(load(`scored ${reload}`, [contestId], work)))
    }
  }
