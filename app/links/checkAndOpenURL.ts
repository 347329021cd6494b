import {links} from '@platform/links'

/**
 * Leaves an address alone that nothing on the device opens. Asking first would not do:
 * phones deny that they have a dialler or a mail app.
 */
export async function checkAndOpenURL({url}: {url: string}): Promise<void> {
  await links.openURL(url).catch(() => {})
}
