/*
 * Lists, creates and deletes market refresh overrides, and lists refresh tasks, over REST. Each
 * request joins the current base URL to an endpoint path and goes through the shared networking
 * client. setBaseURL therefore has to run before the first request, and a later change affects
 * only the calls that follow.
 */
import {
  type RefreshOverrideScopes,
  RefreshOverrideTypes,
} from '@dfs/enums/sports'
import {networkingService} from '@dfs/networking'
import {path} from '@platform/http/path'

export type RefreshOverride = {_id: string; league?: string}

const OVERRIDES = '/api/v1/sportsbook/market-refresh-overrides'

export class SportsbookService {
  static readonly Endpoints = {
    overrides: OVERRIDES,
    override: (overrideId: string) => OVERRIDES + path`/${overrideId}`,
    tasks: '/api/v1/sportsbook/refresh/tasks',
  }

  baseURL = ''
  private readonly networkingService = networkingService

  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
  }

  async getMarketRefreshOverrides({
    pairingIds = [],
    type = RefreshOverrideTypes.SUPRESS,
    scope,
  }: {
    pairingIds?: string[]
    type?: RefreshOverrideTypes
    scope?: RefreshOverrideScopes
  } = {}) {
    // Spreading false adds no key, so an empty pairingIds or a missing scope leaves its parameter
    // out. The ids ['a', 'b'] travel as the single value 'a,b'.
    return this.networkingService.get<RefreshOverride[]>({
      url: this.baseURL + SportsbookService.Endpoints.overrides,
      params: {
        type,
        ...(pairingIds.length > 0 && {pairingIds: pairingIds.join(',')}),
        ...(scope && {scope}),
      },
    })
  }

  async createRefreshOverride({
    pairingId,
    league,
    type = RefreshOverrideTypes.SUPRESS,
  }: {
    pairingId?: string
    league?: string
    type?: RefreshOverrideTypes
  }) {
    // An omitted or empty pairingId or league is left out of the body; type is always present.
    return this.networkingService.post<RefreshOverride>({
      url: this.baseURL + SportsbookService.Endpoints.overrides,
      data: {type, ...(pairingId && {pairingId}), ...(league && {league})},
    })
  }

  async deleteRefreshOverride({overrideId}: {overrideId: string}) {
    return this.networkingService.delete<unknown>({
      url: this.baseURL + SportsbookService.Endpoints.override(overrideId),
    })
  }

  async getRefreshTasksList() {
    return this.networkingService.get<{taskList: {league: string}[]}>({
      url: this.baseURL + SportsbookService.Endpoints.tasks,
    })
  }
}
