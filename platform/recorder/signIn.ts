import {settings} from '@platform/settings'
import {answerOf, record} from '.'

/**
 * The player's account with an outside service: the journey's answer, else the
 * given one of a development build. Nothing when the player cancelled (an
 * answer of null). A build for players refuses.
 */
export async function outsideAccount<T>(
  vendor: string,
  account: T,
): Promise<T | null> {
  record(vendor, 'signIn')
  if (!settings.canPretend) {
    throw new Error('This way in isn’t part of this build')
  }
  return answerOf<T | null>(`${vendor}.account`, account)
}

/** For the services that treat cancelling as a failure. */
export async function chosenAccount<T>(vendor: string, account: T): Promise<T> {
  const chosen = await outsideAccount(vendor, account)
  if (!chosen) throw new Error('The sign-in was cancelled')
  return chosen
}
