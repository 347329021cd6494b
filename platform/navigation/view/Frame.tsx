import {isIOS} from '@platform/device/os'
import {keepWindowInsets, windowInsets} from '@platform/screen/insets'
import {type ReactNode, useLayoutEffect, useMemo} from 'react'
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'

/** Mostly known at once on a phone; without any nothing would be drawn at first. */
const METRICS = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, width: 0, height: 0},
  insets: windowInsets(),
}

/**
 * On a phone the app has the whole screen. The one root for gestures is here: Android's takes
 * every touch on it, so none may lie over what must stay in reach.
 */
export function Frame({children}: {children: ReactNode}) {
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <GestureHandlerRootView style={styles.fill}>
        <AboveSystemButtons>
          {/* Android no longer makes the window smaller for its keyboard. On an iPhone the
              scroll views make room. */}
          <KeyboardAvoidingView
            enabled={!isIOS}
            behavior="padding"
            style={styles.fill}
          >
            {children}
          </KeyboardAvoidingView>
        </AboveSystemButtons>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}

/** No bar that is only swiped is higher. */
const SWIPED_BAR = 34

/** Android's row of three buttons would take the touches of what lies under it. */
function AboveSystemButtons({children}: {children: ReactNode}) {
  const insets = useSafeAreaInsets()
  useLayoutEffect(() => keepWindowInsets(insets), [insets])
  const buttons = insets.bottom > SWIPED_BAR ? insets.bottom : 0
  const own = useMemo(
    () => (buttons ? {...insets, bottom: 0} : insets),
    [buttons, insets],
  )
  return (
    <View style={[styles.window, {paddingBottom: buttons}]}>
      <SafeAreaInsetsContext value={own}>{children}</SafeAreaInsetsContext>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  window: {flex: 1, backgroundColor: 'white'},
})
