import {mayOpen} from '@platform/links/address'
import {settings} from '@platform/settings'

/** Whether the app may show a page: only over an encrypted line, except in development. */
export const isSafePage = (address: string): boolean =>
  mayOpen(address, 'inApp') &&
  (settings.canPretend || /^\s*https:/i.test(address))

/** What a page that is shown may load into itself and its frames. */
export const mayLoad = (address: string): boolean =>
  isSafePage(address) || /^(about|data|blob):/i.test(address)
