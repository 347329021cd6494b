import {isIOS} from '@platform/device/os'
import {StyleSheet, View} from 'react-native'
import {FullWindowOverlay} from 'react-native-screens'
import type {OverlayLayerProps} from './page'

/** Above everything, modals included, which an iPhone draws in a window of their own. */
export function OverlayLayer({question, cards, children}: OverlayLayerProps) {
  if (isIOS) {
    return (
      // VoiceOver may leave a banner, but not a question.
      <FullWindowOverlay
        // A card that comes later covers it; built anew, it lies on top again.
        key={cards}
        unstable_accessibilityContainerViewIsModal={!!question}
      >
        {children}
      </FullWindowOverlay>
    )
  }
  return <View style={styles.layer}>{children}</View>
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
})
