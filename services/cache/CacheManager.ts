import type {QueryCacheService} from './QueryCacheService'

export class CacheManager {
  private readonly service: QueryCacheService

  constructor({cacheService}: {cacheService: QueryCacheService}) {
    this.service = cacheService
  }

  get<Value = unknown>({
    key,
    defaultValue,
  }: {
    key: string
    defaultValue?: Value | null
  }): Value | null {
    return this.service.get<Value>({key, defaultValue})
  }

  set({key, value}: {key: string; value: unknown}): boolean {
    return this.service.set({key, value})
  }
}
