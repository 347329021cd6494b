import {useConfig} from '@app/config/useConfig'
import {formatLabelsAsArray} from '@app/domain/reading'
import {useGolfDispatch} from '@app/store'
import {fetchQuestionsByLabels} from '@app/store/thunks/questions'
import {start} from '@platform/async/start'
import {useCallback, useEffect, useState} from 'react'

const BETWEEN = '\n'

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
}): {
  isLoading: boolean
  isFetching: boolean
  hasFailed: boolean
  refetch: () => void
} {
  const dispatch = useGolfDispatch()
  const graphQLUrl = useConfig()?.defaults?.urls?.graphql
  const [isLoading, setIsLoading] = useState(true)
  const [isFetching, setIsFetching] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const [attempt, setAttempt] = useState(0)
  // As one text, since callers write a new list on every draw.
  const wanted = formatLabelsAsArray(label)?.join(BETWEEN)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another round or attempt asks again
  useEffect(() => {
    let isLatest = true
    async function load() {
      if (enabled && contestId && wanted) {
        setIsFetching(true)
        const labels = wanted.split(BETWEEN)
        await dispatch(
          fetchQuestionsByLabels({graphQLUrl, contestIds: [contestId], labels}),
        )
      }
    }
    setIsLoading(true)
    const end = (failed: boolean) => {
      if (!isLatest) return
      setHasFailed(failed)
      setIsFetching(false)
      setIsLoading(false)
    }
    start(
      load().then(
        () => end(false),
        error => {
          end(true)
          throw error
        },
      ),
    )
    return () => {
      isLatest = false
    }
  }, [dispatch, graphQLUrl, contestId, wanted, roundIndex, enabled, attempt])

  const refetch = useCallback(() => setAttempt(count => count + 1), [])
  return {isLoading, isFetching, hasFailed, refetch}
}
