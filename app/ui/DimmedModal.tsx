import {Colors} from '@app/theme/Colors'
import {isBrowser} from '@platform/device/os'
import {useI18n} from '@services/i18n/useI18n'
import type {ReactNode} from 'react'
import {KeyboardAvoidingView, Modal, Pressable, StyleSheet} from 'react-native'
import {useModalTurn} from './useModalTurn'

type DimmedModalProps = {
  /** Read out when it opens. */
  label: string | undefined
  visible: boolean
  /** Without it, only what the modal shows closes it. */
  onClose?: () => void
  /** How dark the screen behind it gets, from 0 to 1. */
  dimming?: number
  children: ReactNode
}

/** In the middle of the dimmed screen; a press beside it asks to close it. */
export function DimmedModal({
  label,
  visible,
  onClose,
  dimming = 0.5,
  children,
}: DimmedModalProps) {
  const i18n = useI18n()
  const isShown = useModalTurn(visible, onClose)
  return (
    <Modal
      transparent
      aria-label={label}
      // While it fades, a browser's modal takes the focus from the field that comes next.
      animationType={isShown || !isBrowser ? 'fade' : 'none'}
      visible={isShown}
      onRequestClose={onClose}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        {children}
        {/* After the others, since the first button gets the keyboard's focus. */}
        <Pressable
          accessibilityLabel={onClose && i18n.t('words.close')}
          accessibilityRole={onClose && 'button'}
          disabled={!onClose}
          style={[styles.overlay, {opacity: dimming}]}
          onPress={onClose}
        />
      </KeyboardAvoidingView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.dark,
    zIndex: -1,
  },
})
