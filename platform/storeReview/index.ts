import {isAndroid, isBrowser, isIOS} from '@platform/device/os'
import {links} from '@platform/links'
import {isAvailableAsync, requestReview} from 'expo-store-review'

type ReviewRequest = {
  appleAppId: string
  androidPackageName: string
  /** The store's page for every other device. */
  fallbackUrl: string
  /** Asks inside the app; no store page opens when that isn't possible. */
  isInApp: boolean
}

function storePage(request: ReviewRequest): string {
  if (isBrowser) return request.fallbackUrl
  if (isIOS) {
    return `itms-apps://itunes.apple.com/app/id${request.appleAppId}?action=write-review`
  }
  return isAndroid
    ? `market://details?id=${request.androidPackageName}`
    : request.fallbackUrl
}

/** Asks for a rating in the store. Whether the player gave one stays unknown. */
export async function askForReview(request: ReviewRequest): Promise<void> {
  if (!request.isInApp) return links.openURL(storePage(request))
  if (await isAvailableAsync()) await requestReview()
}
