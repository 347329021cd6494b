/*
 * Stretches a layer over the page and, while a question is open, makes the element before it
 * inert, moves focus into the last dialog and gives focus back afterwards.
 */
import {useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {focusInside} from './focus'
import type {OverlayLayerProps} from './page'

/** Above everything, modals included. Keys can't leave a question either. */
export function OverlayLayer({question, children}: OverlayLayerProps) {
  const layer = useRef<View>(null)
  const isAsking = !!question
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null
    const below = element?.previousElementSibling
    if (!isAsking || !(below instanceof HTMLElement)) return
    // Read before the next line, since making the element inert takes the focus away.
    const focused = document.activeElement
    below.inert = true
    // Runs once no question is left, or on unmount; inert goes first, because an inert element
    // refuses focus.
    return () => {
      below.inert = false
      if (focused instanceof HTMLElement) focused.focus()
    }
  }, [isAsking])
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null
    const dialogs = element?.querySelectorAll<HTMLElement>('[role$="dialog"]')
    const dialog = question && dialogs && [...dialogs].at(-1)
    if (dialog) focusInside(dialog)
  }, [question])

  return (
    <View ref={layer} style={styles.layer}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
})
