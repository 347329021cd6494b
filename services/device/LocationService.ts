import type {Coordinates} from '@services/shared/records'

type LocationEngine = {getCurrentPosition(): Promise<Coordinates | null>}

/** Asks for the device's place and remembers the last answer. */
export class LocationService {
  private readonly engine: LocationEngine
  private last: Coordinates | null = null

  constructor({locationEngine}: {locationEngine: LocationEngine}) {
    this.engine = locationEngine
  }

  get lastRecordedLocation(): Coordinates | null {
    return this.last
  }

  set lastRecordedLocation(position: Coordinates | null) {
    this.last = position && {
      latitude: position.latitude,
      longitude: position.longitude,
    }
  }

  /** Nothing when the device can't or may not tell; never rejects. */
  async getCurrentPosition(): Promise<Coordinates | null> {
    const position = await this.engine.getCurrentPosition().catch(() => null)
    if (!position) return null
    this.lastRecordedLocation = position
    return this.lastRecordedLocation
  }
}
