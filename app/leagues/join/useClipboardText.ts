import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {clipboard} from '@platform/clipboard'
import {useEffect, useState} from 'react'

/** A browser asks the player first, who may never answer. */
const LONGEST_WAIT_MS = 1000

/** What the player has copied before the screen opened; nothing while it is read. */
export function useClipboardText(): string | undefined {
  const [copied, setCopied] = useState<string>()
  useEffect(() => {
    let isShown = true
    start(async () => {
      const read = await inTime(clipboard.getText(), LONGEST_WAIT_MS, '')
      if (isShown) setCopied(read || '')
    })
    return () => {
      isShown = false
    }
  }, [])
  return copied
}
