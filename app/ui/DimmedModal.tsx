import {Colors} from '@app/theme/Colors'
import type {ReactNode} from 'react'
import {Modal, Pressable, StyleSheet, View} from 'react-native'

type DimmedModalProps = {
  visible: boolean
  onClose: () => void
  children: ReactNode
}

/** In the middle of the dimmed screen; a press beside it asks to close it. */
export function DimmedModal({visible, onClose, children}: DimmedModalProps) {
  return (
    <Modal
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        <Pressable
          accessibilityLabel="Close"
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
