import {Colors} from '@app/theme/Colors'
import {useIsCovered} from '@platform/navigation'
import type {ReactNode} from 'react'
import {Modal, Pressable, StyleSheet, View} from 'react-native'
import {useModalTurn} from './useModalTurn'

type DimmedModalProps = {
  visible: boolean
  /** Without it, only what the modal shows closes it. */
  onClose?: () => void
  children: ReactNode
}

/** In the middle of the dimmed screen; a press beside it asks to close it. */
export function DimmedModal({visible, onClose, children}: DimmedModalProps) {
  // The system can't show it behind the fantasy section; it waits until that is left.
  const isCovered = useIsCovered()
  const isShown = useModalTurn(visible && !isCovered)
  return (
    <Modal
      transparent
      animationType="fade"
      visible={isShown}
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        <Pressable
          accessibilityLabel={onClose && 'Close'}
          disabled={!onClose}
          style={styles.overlay}
          onPress={onClose}
        />
        {children}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.dark,
    opacity: 0.5,
  },
})
