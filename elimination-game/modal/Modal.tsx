/*
 * Turns the modal state into something drawn and moved: new content slides up from below the
 * screen, and a request to close slides it down before the state is cleared. One animated position
 * drives both directions, and the effect decides which applies by comparing the content with what
 * it last slid in. Closing with startAnimatingOut is therefore only a request that this component
 * carries out, while toggleModal(false) removes the content at once.
 */
import {isBrowser} from '@platform/device/os'
import {useWayBack} from '@platform/navigation'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {Animated, Easing, Pressable, StyleSheet, View} from 'react-native'
import {useTexts} from '../texts/initI18n'
import {hp} from '../theme/sizes'
import {useModalState, useModalToggle} from './ModalProvider'

const SLIDE_MS = 350

/**
 * Draws the modal over the game. Where its content draws nothing, touches reach
 * what lies below: a sheet that waits for its data must not lock the player in.
 */
export function Modal() {
  const t = useTexts()
  const {visible, content, dismissable, animationType, animatingOut, style} =
    useModalState()
  const {toggleModal, startAnimatingOut, endAnimatingOut, resetAnimationOut} =
    useModalToggle()
  // 0 is one screen height below its place, 1 is in place.
  const [position] = useState(() => new Animated.Value(0))
  // The content that was last slid in. Comparison is by identity, so toggling with a newly created
  // element slides in again.
  const shown = useRef<ReactNode>(null)
  useWayBack(visible && dismissable ? startAnimatingOut : undefined)

  useEffect(() => {
    const slideTo = (toValue: number, then?: () => void) =>
      Animated.timing(position, {
        toValue,
        duration: animationType === 'slide' ? SLIDE_MS : 0,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: !isBrowser,
      }).start(({finished}) => {
        // Setting the value or starting another animation stops the running one with finished
        // false. Without this check, an interrupted exit would close the content that replaced it.
        if (finished) then?.()
      })

    if (!visible) {
      // Forgotten on hiding, so the same element slides in again when it is next shown.
      shown.current = null
      return
    }
    if (shown.current !== content) {
      shown.current = content
      // The exit that was under way belonged to what this content replaces.
      if (animatingOut) resetAnimationOut()
      position.setValue(0)
      slideTo(1)
      return
    }
    // Also reached after resetAnimationOut above reruns the effect; the entry under way then just
    // continues.
    if (!animatingOut) return
    // Only after the slide has ended is the modal hidden. The final reset matters because
    // toggleModal leaves animatingOut as it was.
    slideTo(0, () => {
      endAnimatingOut()
      toggleModal(false)
      resetAnimationOut()
    })
  }, [
    visible,
    content,
    animationType,
    animatingOut,
    position,
    toggleModal,
    endAnimatingOut,
    resetAnimationOut,
  ])

  if (!visible) return null
  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [hp(100), 0],
  })
  return (
    <View pointerEvents="box-none" style={styles.host}>
      {dismissable && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('progressiveElimination.howToPlay.okClose')}
          style={StyleSheet.absoluteFill}
          onPress={startAnimatingOut}
        />
      )}
      <Animated.View
        pointerEvents="box-none"
        style={[styles.content, style, {transform: [{translateY}]}]}
      >
        {content}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  host: {...StyleSheet.absoluteFill, zIndex: 20, elevation: 20},
  content: {flex: 1},
})
