import {useQuery} from '@tanstack/react-query'
import {asking, type Subject} from './asking'
import {readsClient} from './client'
import {useSubject} from './subject'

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
  const {queryKey, again, soon} = useSubject(key, refresh)
  const {data, error, isLoading, isFetching} = useQuery(
    {
      queryKey,
      enabled: !!key,
      refetchOnMount: !joins,
      retryOnMount: !joins,
      structuralSharing: !isLong,
      // The cache takes no undefined.
      queryFn: async ({signal}) => ({
        answer: await asking(queryKey, signal, subject),
      }),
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
    /** Stands until an answer comes. */
    hasFailed: !!error,
    error,
    /** Now: after a press, or after a change that the player has made. */
    again,
    /** After a live event: bursts are read once, and a busy subject every few seconds. */
    soon,
  }
}
