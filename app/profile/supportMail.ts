import {configNow} from '@app/config/configNow'

/** Opens a new e-mail to the support; the player still has to send it. */
export function supportMail({
  subject,
  body,
}: {
  subject: string
  body?: string
}): string {
  // The configuration may hold a bare address or a whole link.
  const configured = configNow()?.defaults?.urls?.supportEmail ?? ''
  const address = configured.replace(/^mailto:/i, '')
  // A name within may hold "&" or "#", which would begin another field.
  const fields = Object.entries({subject, body})
    .filter(([, text]) => text !== undefined)
    .map(([name, text = '']) => `${name}=${encodeURIComponent(text)}`)
  return `mailto:${address}?${fields.join('&')}`
}
