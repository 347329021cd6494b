import {clipboard} from '@platform/clipboard'
import {record} from '@platform/recorder'
import {showNote} from './note'
import type {ShareContent} from './types'

export type {ShareContent}

const isLink = (url: string | undefined) => !!url && /^https?:/.test(url)

/** Most browsers on a desk have no share sheet; there the text is copied, and a note says so. */
export async function share(content: ShareContent): Promise<void> {
  record('share', 'share', content)
  const {message: text, url, title} = content
  const link = isLink(url) ? url : undefined
  if (typeof navigator.share !== 'function') {
    const copied = link ?? text ?? ''
    await clipboard.setText(copied).then(
      () => showNote('Copied. Paste it where you like:', copied),
      () => showNote('Copy this and pass it on:', copied),
    )
    return
  }
  try {
    await navigator.share({text, title, ...(link && {url: link})})
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error
  }
}
