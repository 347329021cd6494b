import {useEffect, useEffectEvent} from 'react'
import {gameSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'
import {Modal} from './Modal'
import {ModalProvider, useModalToggle} from './ModalProvider'
import {useModal} from './useModal'

/** A short break only delays what the player sees. */
const PATIENCE = 2000

/** Lies over the game while its connection is gone; what it covers is there afterwards. */
export const ReconnectingSheet = (props: {onExitPress: () => void}) => (
  <ModalProvider>
    <Opener {...props} />
    <Modal />
  </ModalProvider>
)

function Opener({onExitPress}: {onExitPress: () => void}) {
  const {connection} = useStoreSelector(gameSelector)
  const {startAnimatingOut} = useModalToggle()
  const {toggleReconnectingModal} = useModal()
  const open = useEffectEvent(() =>
    toggleReconnectingModal({visible: true, onExitPress}),
  )
  const isLost = connection === 'lost'

  useEffect(() => {
    if (!isLost) return
    const opening = setTimeout(() => open(), PATIENCE)
    return () => {
      clearTimeout(opening)
      startAnimatingOut()
    }
  }, [isLost, startAnimatingOut])
  return null
}
