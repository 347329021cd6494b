import {Accuracy, getCurrentPositionAsync} from 'expo-location'

export type Position = {latitude: number; longitude: number}

const LONGEST_WAIT_MS = 12_000

/** The device's place now; nothing when it is refused or can't be found. */
export async function getCurrentPosition(): Promise<Position | null> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<null>(resolve => {
    timer = setTimeout(resolve, LONGEST_WAIT_MS, null)
  })
  const find = async () => {
    const {coords} = await getCurrentPositionAsync({
      accuracy: Accuracy.High,
      mayShowUserSettingsDialog: true,
    })
    return {latitude: coords.latitude, longitude: coords.longitude}
  }
  try {
    return await Promise.race([find(), tooLate])
  } catch {
    return null
  } finally {
    clearTimeout(timer)
  }
}
