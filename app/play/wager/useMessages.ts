import type {ModalMessage} from '@app/ui/DismissableModal'
import {useState} from 'react'

/** A phone shows the next modal only once the last one has gone. */
const BETWEEN_MODALS = 500

type Message = ModalMessage & {
  /** Runs when it is closed without a choice. */
  onDismissed: () => void
}

/** Makes a press that closes the message, and then does this. A second one does nothing. */
type Closing = (then?: () => void) => () => void

/** Returns what takes it back, unless it was closed. */
export type ShowMessage = (
  make: (closing: Closing) => ModalMessage & Partial<Message>,
) => () => void

/** One after the other, so that no news of a wager hides another. */
export function useMessages() {
  const [waiting, setWaiting] = useState<Message[]>([])
  // What fades out still has its words.
  const [last, setLast] = useState<Message>()
  const [isSettling, setIsSettling] = useState(false)
  const current = isSettling ? undefined : waiting[0]
  if (current && current !== last) setLast(current)

  const show: ShowMessage = make => {
    let isOpen = true
    const closing: Closing = then => () => {
      if (!isOpen) return
      isOpen = false
      setIsSettling(true)
      setWaiting(messages => messages.filter(one => one !== message))
      setTimeout(() => setIsSettling(false), BETWEEN_MODALS)
      then?.()
    }
    const message = {onDismissed: closing(), ...make(closing)}
    setWaiting(messages => [...messages, message])
    return closing()
  }

  return {
    message: current ?? last,
    isVisible: !!current,
    hasMore: isSettling || waiting.length > 0,
    show,
  }
}
