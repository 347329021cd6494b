import {isIOS} from '@platform/device/os'
import {share} from '@platform/share'

/** An invitation, with the link where there is one. What becomes of it is theirs. */
export function shareGame(message: string, link: string | undefined): void {
  const content =
    isIOS && link
      ? {message, url: link}
      : {message: link ? `${message} ${link}` : message}
  share(content).catch(() => {})
}
