import {isIOS} from '@platform/device/os'
import {makeListeners} from '@platform/listeners/makeListeners'
import {useIsCovered, useIsInCovered, useWayBack} from '@platform/navigation'
import {useEffect, useState, useSyncExternalStore} from 'react'

/** So long the last modal stays in the way of the next one. */
const CLOSING_MS = isIOS ? 500 : 0

let line: readonly {isOpen: boolean}[] = []
const watchers = makeListeners()

function change(next: typeof line): void {
  line = next
  watchers.tell()
}

/** Whether one lies over the screen. */
export const useHasModal = (): boolean =>
  useSyncExternalStore(watchers.add, () => line.some(({isOpen}) => isOpen))

/**
 * iPhones never show a modal that is opened beside another: it waits until that is closed.
 * One of a hidden tab, or behind the fantasy section, waits until the player is back there.
 * Going back asks to close it; without `onClose` that does nothing.
 */
export function useModalTurn(isOpen: boolean, onClose?: () => void): boolean {
  const isHidden = [useIsCovered(), useIsInCovered()].includes(true)
  const isWanted = isOpen && !isHidden
  const [place, setPlace] = useState<object>()
  const first = useSyncExternalStore(watchers.add, () => line[0])

  useEffect(() => {
    if (!isWanted) return
    const own = {isOpen: true}
    setPlace(own)
    change([...line, own])
    return () => {
      own.isOpen = false
      watchers.tell()
      const leave = () => change(line.filter(other => other !== own))
      if (line[0] === own && CLOSING_MS) setTimeout(leave, CLOSING_MS)
      else leave()
    }
  }, [isWanted])

  const isShown = isWanted && !!place && first === place
  useWayBack(isShown ? () => onClose?.() : undefined)
  return isShown
}
