import {useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {OverlayLayerProps} from './page'

/** Above everything, modals included. Keys can't leave a question either. */
export function OverlayLayer({isAsking, children}: OverlayLayerProps) {
  const layer = useRef<View>(null)
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement | null
    const below = element?.previousElementSibling
    if (!isAsking || !(below instanceof HTMLElement)) return
    const focused = document.activeElement
    below.inert = true
    return () => {
      below.inert = false
      if (focused instanceof HTMLElement) focused.focus()
    }
  }, [isAsking])

  return (
    <View ref={layer} style={styles.layer}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
})
