import {isIOS} from '@platform/device/os'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {FullWindowOverlay} from 'react-native-screens'

/** Above everything, modals included, which an iPhone draws in a window of their own. */
export function OverlayLayer({children}: {children: ReactNode}) {
  if (isIOS) return <FullWindowOverlay>{children}</FullWindowOverlay>
  return <View style={styles.layer}>{children}</View>
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
})
