import {useConfig} from '@app/config/useConfig'
import {formatLabelsAsArray} from '@app/domain/reading'
import {fetchQuestionsByLabels} from '@app/store/thunks/questions'
import {useRead} from '@platform/reads/useRead'
import {load} from './load'

/** Loads a contest's open questions that carry any of the labels. */
export function useQuestionsByLabel({
  contestId,
  label,
  roundIndex,
  enabled = true,
}: {
  contestId: string | undefined
  label: string | readonly string[] | undefined
  /** Each round has questions of its own. */
  roundIndex?: number
  enabled?: boolean
}) {
  const graphQLUrl = useConfig()?.defaults?.urls?.graphql
  const labels = formatLabelsAsArray(label)
  const {key, ask} = load(
    'questions',
    [graphQLUrl, contestId, labels?.join(), roundIndex ?? 0],
    () =>
      fetchQuestionsByLabels({
        graphQLUrl,
        contestIds: [contestId ?? ''],
        labels,
      }),
  )
  return useRead({key: enabled ? key : undefined, ask})
}
