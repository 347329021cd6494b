import {Image} from 'react-native'

export async function prefetchPicture(address: string): Promise<boolean> {
  try {
    return await Image.prefetch(address)
  } catch {
    return false
  }
}
