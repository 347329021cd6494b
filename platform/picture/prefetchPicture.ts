import {Image} from 'expo-image'

/** Fetches a picture ahead, and tells whether it can be shown. */
export async function prefetchPicture(address: string): Promise<boolean> {
  try {
    return await Image.prefetch(address)
  } catch {
    return false
  }
}
