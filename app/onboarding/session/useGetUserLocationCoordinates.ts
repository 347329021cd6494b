import {managers} from '@services/registry/managers'
import type {Coordinates} from '@services/shared/records'

export function useGetUserLocationCoordinates() {
  const locationManager = managers.get('locationManager')

  /** Nothing when the place can't be had. It may take some seconds. */
  const getCoordinates = async (): Promise<Coordinates | undefined> => {
    const position = await locationManager.getCurrentPosition()
    // A device that knows nothing yet may say zero.
    if (!position?.latitude || !position.longitude) return undefined
    return {latitude: position.latitude, longitude: position.longitude}
  }

  return {getCoordinates}
}
