import {useQuery} from '@tanstack/react-query'
import {answerTo} from './asking'
import {readsClient} from './client'
import type {Subject} from './subject'
import {useSubject} from './useSubject'

/**
 * Reads for as long as the component is shown. Components that read the same wait for the
 * same answer.
 */
export function useRead<Answer>({
  key,
  refresh,
  joins = false,
  isLong = false,
  ...subject
}: Subject<Answer> & {
  /** Any change of it reads again. */
  refresh?: unknown
  /** Takes what another component shows already, and reads only what is missing. */
  joins?: boolean
  /** Thousands of records: to compare them with those before would hold up taps. */
  isLong?: boolean
}) {
  const {queryKey, readNow, readSoon} = useSubject(key, refresh)
  const {data, error, isLoading, isFetching} = useQuery(
    {
      queryKey,
      enabled: !!key,
      refetchOnMount: !joins,
      retryOnMount: !joins,
      structuralSharing: !isLong,
      queryFn: answerTo(queryKey, subject),
    },
    readsClient,
  )
  return {
    answer: data?.answer,
    /** Also one without a value. */
    hasAnswer: !!data,
    /** The first answer is on its way. */
    isLoading,
    /** So is any; not while the next try is waited for. */
    isReading: isFetching,
    /** Stands until an answer comes, or `readNow` asks for one. */
    hasFailed: !!error,
    error,
    readNow,
    readSoon,
  }
}
