import {Share} from 'react-native'
import type {ShareContent} from './types'

export type {ShareContent}

/**
 * Opens the system's share sheet. Closing it is no failure; it rejects when
 * the sheet can't open. Android shares the message only, so a link belongs
 * into it there.
 */
export async function share({
  message,
  url,
  title,
  subject,
}: ShareContent): Promise<void> {
  await Share.share(
    url ? {title, message, url} : {title, message: message ?? ''},
    {subject, dialogTitle: title},
  )
}
