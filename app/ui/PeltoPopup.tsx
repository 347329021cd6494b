/*
 * Draws the popup that the provider's shared state describes. A press or the way back goes through
 * `close`, which only sets the flags of `useAnimateOut`; an effect then hides the popup with
 * `togglePopup(false)` and resets the flags for the next one. A button's action therefore runs
 * before the hiding. New content takes no touches until it has settled, which keeps a press meant
 * for the screen below from hitting a button.
 */
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {useHasSettled} from '@platform/async/useHasSettled'
import {isBrowser} from '@platform/device/os'
import {keyboard} from '@platform/keyboard'
import {useWayBack} from '@platform/navigation'
import {useReadOut} from '@platform/notice/useReadOut'
import {ScrollView} from '@platform/primitives'
import {usePopupState, usePopupToggle} from '@services/popup/PopupProvider'
import {type ReactNode, useEffect, useId, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {ModalButton} from './ModalButton'
import {messageTexts} from './messageTexts'
import {PeltoText} from './PeltoText'
import {useAnimateOut} from './useAnimateOut'

const FADE_MS = 200

/** The app's one popup. Any code shows it with `togglePopup`. */
export function PeltoPopup() {
  const {visible, content} = usePopupState()
  const {togglePopup} = usePopupToggle()
  // Passes the content object itself while visible, so other content is a new value for the hook.
  // The box lets no touch through until this is true.
  const hasSettled = useHasSettled(visible && content)
  const {
    isAnimatingOut,
    isAnimatingOutComplete,
    startAnimatingOut,
    endAnimatingOut,
    resetAnimationOut,
  } = useAnimateOut()

  // The initializer function runs once, so all renders share one animated value.
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const fade = {toValue: 1, duration: FADE_MS, useNativeDriver: !isBrowser}
    Animated.timing(opacity, fade).start()
  }, [opacity])

  // It would lie over the buttons.
  useEffect(() => {
    if (visible) keyboard.dismiss()
  }, [visible])

  // It hides whatever shows by now, also what the button's own action has shown.
  useEffect(() => {
    // Both flags are needed, and resetting them stops the effect from hiding the next popup as
    // well.
    if (!isAnimatingOut || !isAnimatingOutComplete) return
    togglePopup(false)
    resetAnimationOut()
  }, [isAnimatingOut, isAnimatingOutComplete, togglePopup, resetAnimationOut])

  // Sets state only. The popup is still there when the caller goes on, so an action that follows
  // runs before the hide.
  const close = () => {
    startAnimatingOut()
    endAnimatingOut()
  }
  // With two labels, going back must not choose for the user, so it only closes. With "OK" alone,
  // it also runs `okPressed`.
  const hasChoice = !!content.okButtonLabel && !!content.altOkButtonLabel
  const hasButton = !!content.okButtonLabel || !!content.altOkButtonLabel
  const goBack = () => {
    // The flag read further down is the one from this render, so it is still false on the first
    // call although `close` has just asked to set it. Once rendered again, it keeps a second way
    // back from repeating the action.
    close()
    // What only tells is read by now, however it is closed.
    if (!hasChoice && !isAnimatingOut) content.okPressed?.()
  }
  // Without a button no handler is given, so such a popup stays until code hides it.
  useWayBack(visible && hasButton ? goBack : undefined)
  // Links the dialog to its texts, so that a screen reader names it by title and body.
  const texts = useId()
  const readOut = useReadOut()
  // An empty or missing label gives no button, even if there is an action for it.
  const button = (label: ReactNode, action?: () => void) =>
    !!label && (
      <ModalButton
        label={label}
        style={styles.button}
        // A popup that fades out must not run its action twice.
        disabled={!visible || isAnimatingOut}
        onPress={() => {
          // Comes before the action, so the hide is already asked for if the action throws.
          close()
          action?.()
        }}
      />
    )

  // Must stay below all hooks, which have to run in the same order on each render, visible or not.
  if (!visible) return null
  return (
    <Animated.View style={[StyleSheet.absoluteFill, {opacity}]}>
      <View style={styles.backdrop} />
      <View style={styles.column}>
        {content.dismissX && <PeltoText style={styles.x} overrideText="X" />}
        <View
          ref={readOut}
          role="dialog"
          aria-labelledby={texts}
          style={[
            styles.box,
            content.modalStyle,
            !hasSettled && {pointerEvents: 'none'},
          ]}
        >
          {(!!content.title || !!content.body) && (
            <ScrollView
              id={texts}
              style={styles.texts}
              contentContainerStyle={styles.textsInside}
            >
              {!!content.title && (
                <PeltoText style={messageTexts.title}>
                  {content.title}
                </PeltoText>
              )}
              {!!content.body && (
                <PeltoText style={[messageTexts.body, content.bodyStyle]}>
                  {content.body}
                </PeltoText>
              )}
            </ScrollView>
          )}
          {button(content.okButtonLabel, content.okPressed)}
          {button(content.altOkButtonLabel, content.altOkPressed)}
        </View>
      </View>
    </Animated.View>
  )
}

/**
 * The backdrop is a layer of its own because its opacity would otherwise also dim the box.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.dark,
    opacity: 0.7,
  },
  column: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: wp(85),
  },
  x: {
    alignSelf: 'flex-end',
    color: Colors.white,
    fontSize: wp(5),
    fontWeight: 'bold',
    padding: 4,
  },
  box: {
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderRadius: 7,
    gap: 16,
    maxHeight: '85%',
    padding: 24,
  },
  // A long text scrolls, so that the buttons stay in reach.
  texts: {flexGrow: 0, flexShrink: 1},
  textsInside: {gap: 16},
  button: {borderRadius: 15, minWidth: 200},
})
