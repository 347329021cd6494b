import {isIOS} from '@platform/device/os'
import {makeListeners} from '@platform/listeners/makeListeners'
import {useWayBack} from '@platform/navigation'
import {useEffect, useState, useSyncExternalStore} from 'react'

/** So long the last modal stays in the way of the next one. */
const CLOSING_MS = isIOS ? 500 : 0

let line: readonly object[] = []
const watchers = makeListeners()

function change(next: readonly object[]): void {
  line = next
  watchers.tell()
}

/**
 * iPhones never show a modal that is opened beside another: it waits until that is closed.
 * Going back asks to close it; without `onClose` that does nothing.
 */
export function useModalTurn(isWanted: boolean, onClose?: () => void): boolean {
  const [place, setPlace] = useState<object>()
  const first = useSyncExternalStore(watchers.add, () => line[0])

  useEffect(() => {
    if (!isWanted) return
    const own = {}
    setPlace(own)
    change([...line, own])
    return () => {
      const leave = () => change(line.filter(other => other !== own))
      if (line[0] === own && CLOSING_MS) setTimeout(leave, CLOSING_MS)
      else leave()
    }
  }, [isWanted])

  const isShown = isWanted && !!place && first === place
  useWayBack(isShown ? () => onClose?.() : undefined)
  return isShown
}
