import type {PopupButton} from '@dfs/setup/hostTypes'
import {start} from '@platform/async/start'
import {useHasSettled} from '@platform/async/useHasSettled'
import {isBrowser} from '@platform/device/os'
import {useNavigation, useWayBack} from '@platform/navigation'
import {useEffect, useRef, useState} from 'react'
import {Animated} from 'react-native'
import {wayOut} from './wayOut'

const FADE_MS = 300

/** Fades the popup in, and out again with the first press. */
export function usePopup(buttons: readonly PopupButton[]) {
  const {dismissOverlay} = useNavigation()
  const [opacity] = useState(() => new Animated.Value(0))
  const isClosing = useRef(false)
  const hasSettled = useHasSettled()

  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, {
      toValue,
      duration: FADE_MS,
      useNativeDriver: !isBrowser,
    })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is shown
  useEffect(() => fadeTo(1).start(), [])

  const press = ({onPress}: PopupButton) => {
    // A second press while it fades would pay, delete or send twice.
    if (isClosing.current) return
    isClosing.current = true
    fadeTo(0).start(() => start(dismissOverlay()))
    if (onPress) start(onPress)
  }

  const out = wayOut(buttons)
  useWayBack(out && (() => press(out)))

  return {opacity, hasSettled, press}
}
