import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

/** Above everything, modals included. */
export function OverlayLayer({children}: {children: ReactNode}) {
  return <View style={styles.layer}>{children}</View>
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
})
