/*
 * Makes a subject for the questions of a contest that carry the live label; it has no key until
 * address and contest are known.
 */
import {res} from '@app/constants/res'
import {fetchQuestionsByLabels} from '@app/store/thunks/questions'
import {load} from './load'

const labels = [res.Wagering.live]

/** Those of a contest that take picks. */
export const liveQuestions = (
  graphQLUrl: string | undefined,
  contestId: string,
) =>
  load('live questions', [graphQLUrl, contestId], () =>
    fetchQuestionsByLabels({graphQLUrl, contestIds: [contestId], labels}),
  )
