import {StyleSheet, View} from 'react-native'
import type {GestureRootProps} from './types'

/** A browser's gestures need no root, so start-up is spared their library. */
export function GestureRoot({children}: GestureRootProps) {
  return <View style={styles.root}>{children}</View>
}

const styles = StyleSheet.create({root: {flex: 1, pointerEvents: 'box-none'}})
