import {isIOS} from '@platform/device/os'
import type {ReactNode} from 'react'
import {KeyboardAvoidingView, StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {
  initialWindowMetrics,
  SafeAreaProvider,
} from 'react-native-safe-area-context'

/** Known at once on a phone; without them nothing would be drawn at first. */
const METRICS = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, width: 0, height: 0},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
}

/**
 * On a phone the app has the whole screen. The one root for gestures is here: Android's takes
 * every touch on it, so none may lie over what must stay in reach.
 */
export function Frame({children}: {children: ReactNode}) {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <GestureHandlerRootView style={styles.fill}>
        {/* Android no longer makes the window smaller for its keyboard. On an iPhone the
            scroll views make room. */}
        <KeyboardAvoidingView
          enabled={!isIOS}
          behavior="padding"
          style={styles.fill}
        >
          {children}
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
