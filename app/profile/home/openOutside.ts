import {eventLogger} from '@platform/eventLogger'
import {links, mayOpen} from '@platform/links'
import {managers} from '@services/registry/managers'

/**
 * Opens an address in another app. The player hears nothing of a failure, the
 * maker does. Phones aren't asked first: some deny that they have a mail app.
 */
export async function openOutside(
  address: string,
  /** For the report. */
  context: {method: string; address?: string},
): Promise<void> {
  if (!mayOpen(address, 'system')) return
  try {
    await links.openURL(address)
  } catch (error) {
    eventLogger.error(error)
    managers.get('loggingManager').logError({error, context})
  }
}
