import {inTime} from '@platform/async/inTime'
import {Accuracy, getCurrentPositionAsync} from 'expo-location'

export type Position = {latitude: number; longitude: number}

const LONGEST_WAIT_MS = 12_000

/** A player may have crossed a border since the device last looked. */
const OLDEST_MS = 100
const options = {
  accuracy: Accuracy.High,
  mayShowUserSettingsDialog: true,
  // Android takes this for the greatest age, a browser the next one.
  timeInterval: OLDEST_MS,
  maximumAge: OLDEST_MS,
}

/** The device's place now; nothing when it is refused or can't be found. */
export async function getCurrentPosition(): Promise<Position | null> {
  const find = async () => {
    const {coords} = await getCurrentPositionAsync(options)
    return {latitude: coords.latitude, longitude: coords.longitude}
  }
  return inTime(find(), LONGEST_WAIT_MS, null).catch(() => null)
}
