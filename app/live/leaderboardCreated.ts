import {res} from '@app/constants/res'
import type {GolfThunk} from '@app/store'
import {selectUserId} from '@app/store/selectors'
import {addChoices} from '@app/store/slices/choices'
import {updateContest} from '@app/store/slices/contests'
import {addEntries} from '@app/store/slices/entries'
import {addLeaderboards} from '@app/store/slices/pgaLeaderboards'
import {addQuestions} from '@app/store/slices/questions'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {ENUMS} from '@services/shared/enums'
import {isDefined} from '@services/shared/values'
import type {ContestEvent} from './contestEvents'

const {full, tracking} = ENUMS.views

/** What the reloads are asked with; each takes what it needs. */
type Scored = {
  contestId: string
  pass: string | number
  userId: string
  questionIds: readonly string[]
}

const reloads = {
  contest:
    ({contestId}: Scored): GolfThunk =>
    async dispatch => {
      const {contest} = await managers
        .get('contestManager')
        .getContest({contestId, view: res.BackendViews.RoyaleWithCheese})
      if (contest) dispatch(updateContest({contest}))
    },

  entries:
    ({contestId, pass, userId}: Scored): GolfThunk =>
    async dispatch => {
      const {entries} = await managers
        .get('entriesManager')
        .getContestUserEntries({pass, contestId, userId, view: tracking})
      if (entries) dispatch(addEntries({entries}))
    },

  scoreboards:
    ({contestId, pass}: Scored): GolfThunk =>
    async dispatch => {
      const {scoreboards} = await managers
        .get('contestManager')
        .getContestScoreboards({contestId, pass})
      if (scoreboards?.length) {
        dispatch(addLeaderboards({leaderboards: scoreboards}))
      }
    },

  /** All of them or none, so that no screen mixes two scorings. */
  questions:
    ({contestId, pass, questionIds}: Scored): GolfThunk =>
    async dispatch => {
      const contestManager = managers.get('contestManager')
      const answers = await Promise.all(
        questionIds.map(questionId =>
          contestManager.getQuestionWithJson({
            contestId,
            questionId,
            pass,
            scope: full,
            view: tracking,
          }),
        ),
      )
      if (answers.some(({error}) => error)) return
      const questions = answers.map(({question}) => question).filter(isDefined)
      const choices = answers.flatMap(answer => answer.choices ?? [])
      if (questions.length > 0) dispatch(addQuestions({questions}))
      if (choices.length > 0) dispatch(addChoices({choices}))
    },
} as const satisfies Record<string, (scored: Scored) => GolfThunk>

export type ScoringReload = keyof typeof reloads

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

/** The reloads run side by side; one that fails leaves the others be. */
export const leaderboardCreated =
  (event: ContestEvent): GolfThunk =>
  async (dispatch, getState) => {
    const userId = selectUserId(getState())
    const {contestId = '', pass = '', changedQuestionIds = []} = event
    for (const reload of scoringReloads(event, userId)) {
      const scored = {
        contestId,
        pass,
        userId: userId ?? '',
        questionIds: changedQuestionIds,
      }
      start(dispatch(reloads[reload](scored)))
    }
  }
