import {useEffect, useEffectEvent} from 'react'
import type {Connection} from '../game/useConnection'
import {Modal} from './Modal'
import {ModalProvider, useModalToggle} from './ModalProvider'
import {useModal} from './useModal'

/**
 * In milliseconds. A short break only delays what the player sees, and a game takes a
 * while to open.
 */
const PATIENCE = {lost: 2000, opening: 10_000}

type SheetProps = {connection: Connection; onExitPress: () => void}

/** Lies over the game while it has no connection; what it covers is there afterwards. */
export const ReconnectingSheet = (props: SheetProps) => (
  <ModalProvider>
    <Opener {...props} />
    <Modal />
  </ModalProvider>
)

function Opener({connection, onExitPress}: SheetProps) {
  const {startAnimatingOut} = useModalToggle()
  const {toggleReconnectingModal} = useModal()
  const open = useEffectEvent(() =>
    toggleReconnectingModal({visible: true, onExitPress}),
  )

  useEffect(() => {
    if (connection === 'live') return
    const wait = setTimeout(() => open(), PATIENCE[connection])
    return () => {
      clearTimeout(wait)
      startAnimatingOut()
    }
  }, [connection, startAnimatingOut])
  return null
}
