import {isAndroid, isBrowser} from '@platform/device/os'
import {links} from '@platform/links'

/** What the phone's own store app opens, made from the store's web address. */
export function storeAppLink(address: string, forAndroid: boolean): string {
  if (!forAndroid) return address.replace('https://', 'itms-apps://')
  const page = address.indexOf('details?')
  return `market://${page < 0 ? address : address.slice(page)}`
}

export async function openStore(address: string): Promise<void> {
  const link = storeAppLink(address, isAndroid)
  // A browser claims that it opens every link.
  const hasStoreApp =
    !isBrowser && (await links.canOpenURL(link).catch(() => false))
  await links.openURL(hasStoreApp ? link : address)
}
