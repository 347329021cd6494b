/*
 * Stands between callers and the location service, offering a fresh position or the remembered
 * one.
 */
import type {Coordinates} from '@services/shared/records'
import type {LocationService} from './LocationService'

export class LocationManager {
  private readonly service: LocationService

  constructor({locationService}: {locationService: LocationService}) {
    // Fails when the manager is built, not at the first request for a position.
    if (!locationService) {
      throw new Error('Platform specific LocationService required')
    }
    this.service = locationService
  }

  getCurrentPosition(): Promise<Coordinates | null> {
    return this.service.getCurrentPosition()
  }

  /** Asks the device for nothing. */
  getLatestPosition(): Coordinates | null {
    return this.service.lastRecordedLocation
  }
}
