/*
 * Draws the cross that closes a modal and tells the caller about two moments. A press asks
 * navigation to dismiss the modal and calls onClose at once, without waiting; onDismiss follows
 * from navigation's own event.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {getModalId} from '@dfs/navigation/modalId'
import {COLORS} from '@dfs/styles/colors'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {useEffect, useRef} from 'react'
import {Pressable, StyleSheet} from 'react-native'

/** Closes a modal from its top bar. */
export function CloseModalButton({
  modalComponentId,
  onDismiss,
  onClose,
}: {
  modalComponentId: string
  /** The modal is gone, however it was closed. */
  onDismiss?: () => void
  /** The button closed it. */
  onClose?: () => void
}) {
  // Read through a ref, so the effect needn't depend on the callback and a new function from the
  // parent doesn't renew the listener.
  const dismissed = useRef(onDismiss)
  // What onModalDismissed returns becomes the cleanup of the effect, run on unmount or when the id
  // changes.
  useEffect(
    () =>
      Navigation.events().onModalDismissed(({componentId}) => {
        // The event isn't limited to this modal, so the ids are compared, with modalComponentId
        // first put into the form that getModalId gives.
        if (componentId === getModalId(modalComponentId)) dismissed.current?.()
      }),
    [modalComponentId],
  )
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      style={styles.button}
      onPress={() => {
        start(Navigation.dismissModal(modalComponentId))
        onClose?.()
      }}
    >
      <Text style={styles.cross}>✕</Text>
    </Pressable>
  )
}

CloseModalButton.screenName = NAVIGATION_SCREENS.GENERAL.CLOSE_MODAL

/**
 * The button is 44 square, so the area to tap is much larger than the cross of 18.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: {fontSize: 18, color: COLORS.PRIMARY_TEXT},
})
