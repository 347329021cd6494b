/*
 * Reads the current contest, its live questions and the held ones side by side. It fails as soon
 * as one of the readings does, without stopping the others, and asks for nothing when no contest
 * is current.
 */
import {configNow} from '@app/config/configNow'
import {heldQuestions} from '@app/loading/heldQuestions'
import {liveQuestions} from '@app/loading/liveQuestions'
import type {GolfThunk} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {readNow} from '@platform/reads'
import {wholeContest} from './contestEvents'

/** The contest with its live questions, in which a moment counts. */
export const reloadCurrentContest = (): GolfThunk => async (_, getState) => {
  const contestId = selectCurrentContestId(getState())
  if (!contestId) return
  const url = configNow()?.defaults?.urls?.graphql
  await Promise.all([
    readNow(wholeContest(contestId)),
    readNow(liveQuestions(url, contestId)),
    readNow(heldQuestions(contestId)),
  ])
}
