import type {QueryClient} from '@tanstack/react-query'

/** Values kept for the whole run, beside the queries that come and go. */
export class QueryCacheService {
  private readonly queryClient: QueryClient

  constructor({queryClient}: {queryClient: QueryClient}) {
    this.queryClient = queryClient
  }

  get<Value = unknown>({
    key,
    defaultValue = null,
  }: {
    key: string
    defaultValue?: Value | null
  }): Value | null {
    try {
      return this.queryClient.getQueryData<Value>([key]) ?? defaultValue
    } catch {
      return defaultValue
    }
  }

  set({key, value}: {key: string; value: unknown}): boolean {
    try {
      // First, or the value is dropped as soon as it is stored.
      this.queryClient.setQueryDefaults([key], {
        gcTime: Number.POSITIVE_INFINITY,
      })
      this.queryClient.setQueryData([key], value)
      return true
    } catch {
      return false
    }
  }
}
