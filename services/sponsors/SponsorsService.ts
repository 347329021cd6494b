/*
 * Reads a placement's advertisement and reports that it was shown. Both requests go to the same
 * address, so only the HTTP method tells them apart.
 */
import {path} from '@platform/http/path'
import {RestService} from '@services/networking/RestService'

/** `impressionOwner` names who counts how often it is shown. */
export type Advertisement = {impressionOwner?: string} & Record<string, unknown>

type Placement = {placementId: string}

export class SponsorsService extends RestService {
  static readonly ENDPOINTS = {
    PLACEMENT: ({placementId}: Placement) =>
      path`/api/v1/sponsors/ad/placements/${placementId}`,
  }

  async getAdvertisement({placementId}: Placement) {
    return this.networkingManager.request<{ad: Advertisement}>({
      type: 'GET',
      path: SponsorsService.ENDPOINTS.PLACEMENT({placementId}),
    })
  }

  /**
   * Carries no body: the server learns the placement, but not how many impressions there were.
   */
  async countImpression({placementId}: Placement) {
    return this.networkingManager.request({
      type: 'POST',
      path: SponsorsService.ENDPOINTS.PLACEMENT({placementId}),
    })
  }
}
