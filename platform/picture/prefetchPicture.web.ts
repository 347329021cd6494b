import {Image} from 'react-native'

export async function prefetchPicture(address: string): Promise<boolean> {
  try {
    // In a browser it resolves to nothing, and rejects when the picture can't be shown.
    await Image.prefetch(address)
    return true
  } catch {
    return false
  }
}
