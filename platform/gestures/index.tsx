import {StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import type {GestureRootProps} from './types'

/** Gestures work only inside it. Touches beside its content reach what lies under it. */
export function GestureRoot({children}: GestureRootProps) {
  return (
    <GestureHandlerRootView style={styles.root}>
      {children}
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({root: {flex: 1, pointerEvents: 'box-none'}})
