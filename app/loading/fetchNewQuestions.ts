/*
 * Queries the questions of one contest, narrowed by ids, labels or statuses if given.
 * `fetchNewQuestions` takes the configuration from its caller and returns the whole answer.
 * `readNewQuestions` fills in the configuration itself, unwraps the list and runs inside
 * `newestQuestions.read`.
 */
import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import {GetQuestions} from '@app/store/documents/questions'
import {newestQuestions} from '@app/store/newest'
import {managers} from '@services/registry/managers'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {GolfQuestion} from '@services/shared/records'

/** Questions of one contest, in the answer's first contest. */
export const fetchNewQuestions = ({
  contestId,
  config,
  questionIds,
  questionLabels,
  questionStatuses,
}: {
  contestId: string
  config: CurrentConfig | null
  /**
   * A filter that is left out isn't sent at all, but an empty array is truthy and is sent. Contest
   * 'a' with ids ['q1'] gives the variables `{ids: ['a'], questionIds: ['q1']}`.
   */
  questionIds?: readonly string[]
  questionLabels?: readonly string[]
  questionStatuses?: readonly string[]
}) =>
  managers
    .get('networkingManager')
    .graphQL<{contests: {questions?: GolfQuestion[]}[]}>({
      url: config?.defaults?.urls?.graphql ?? '',
      data: {
        query: GetQuestions,
        operationName: res.Query.GetQuestions,
        variables: {
          ids: [contestId],
          ...(questionIds && {questionIds}),
          ...(questionStatuses && {questionStatuses}),
          ...(questionLabels && {questionLabels}),
        },
      },
    })

/** The questions alone, with what live events have told of them meanwhile. */
export const readNewQuestions = (
  wanted: Omit<Parameters<typeof fetchNewQuestions>[0], 'config'>,
) =>
  newestQuestions.read(async () => {
    const {data} = await fetchNewQuestions({...wanted, config: configNow()})
    // Only one contest id was asked for, so the first contest is the one; the result is undefined
    // if none came.
    return data?.contests?.[0]?.questions
  })
