import {useConfig} from '@app/config/useConfig'
import {start} from '@platform/async/start'
import type {GraphQLResult} from '@services/networking/NetworkingService'
import {managers} from '@services/registry/managers'
import {useEffect, useRef, useState} from 'react'

type Load<Data extends object, Initial> = {
  query: string
  variables?: object
  operationName: string
  /** Also keeps `refetch` from asking. */
  enabled?: boolean
  /** Hears every answer; one that never came is an `error` too. */
  onComplete?: (answer: GraphQLResult<Data>) => void
  initialData?: Initial
  overrideGraphQLUrl?: string
}

/** None before the first request. */
type State = 'asking' | 'answered' | 'failed' | undefined

/** Asks once when the screen is first shown, and whenever `refetch` is called. */
export function useGraphQL<Data extends object, Initial = undefined>(
  load: Load<Data, Initial>,
) {
  const networkingManager = managers.get('networkingManager')
  const config = useConfig()
  const [initialData] = useState(load.initialData)
  const [data, setData] = useState<GraphQLResult<Data> | Initial | undefined>(
    initialData,
  )
  const latest = useRef(0)

  const {query, variables, operationName, enabled = true} = load
  const url = load.overrideGraphQLUrl ?? config?.defaults?.urls?.graphql
  const canAsk = !!(enabled && url && query && operationName)
  const [state, setState] = useState<State>(canAsk ? 'asking' : undefined)

  async function fetchData(): Promise<void> {
    if (!canAsk) return
    latest.current += 1
    const request = latest.current
    setState('asking')
    const answer = await networkingManager
      .graphQL<Data>({url, data: {query, variables, operationName}})
      .catch((): GraphQLResult<Data> => ({error: {}}))
    // Overtaken by a later one, whose answer is the newer.
    if (request !== latest.current) return
    const isGood = !answer.error && !answer.errors?.length
    if (isGood) setData(answer)
    setState(isGood ? 'answered' : 'failed')
    load.onComplete?.(answer)
  }

  const current = useRef(fetchData)
  useEffect(() => {
    current.current = fetchData
  })
  const [refetch] = useState(() => () => current.current())
  useEffect(() => start(refetch), [refetch])

  return {
    data,
    refetch,
    isFetching: state === 'asking',
    hasFailed: state === 'failed',
    isLoading: state === 'asking' && data === initialData,
  }
}
