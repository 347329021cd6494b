import type {ModalMessage} from '@app/ui/DismissableModal'
import {useState} from 'react'

/** A phone shows the next modal only once the last one has gone. */
const BETWEEN_MODALS = 500

type Message = ModalMessage & {
  /** Runs when it is closed without a choice. */
  onDismissed?: () => void
}

/** One after the other, so that no news of a wager hides another. */
export function useMessages() {
  const [waiting, setWaiting] = useState<Message[]>([])
  // What fades out still has its words.
  const [last, setLast] = useState<Message>()
  const [isSettling, setIsSettling] = useState(false)
  const current = isSettling ? undefined : waiting[0]
  if (current && current !== last) setLast(current)

  const show = (message: Message) =>
    setWaiting(messages => [...messages, message])

  const close = () => {
    setIsSettling(true)
    setWaiting(([, ...rest]) => rest)
    setTimeout(() => setIsSettling(false), BETWEEN_MODALS)
  }

  return {
    message: current ?? last,
    isVisible: !!current,
    hasMore: isSettling || waiting.length > 0,
    show,
    close,
  }
}
