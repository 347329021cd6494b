import {links} from '@platform/links'

/** Leaves an address alone that nothing on the device opens. */
export async function checkAndOpenURL({url}: {url: string}): Promise<void> {
  if (await links.canOpenURL(url)) await links.openURL(url)
}
