import type {ReactNode} from 'react'
import {type DimensionValue, StyleSheet, View} from 'react-native'
import {Ground} from '../drawings/Ground'

/** A sheet at the bottom of the modal's place. Dark and light look the same. */
export function SlideUpModal({
  height = '100%',
  children,
}: {
  height?: DimensionValue
  children: ReactNode
}) {
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View accessibilityViewIsModal style={[styles.sheet, {height}]}>
        <Ground from={0.4707} />
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {flex: 1, justifyContent: 'flex-end'},
  sheet: {
    width: '100%',
    alignItems: 'center',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: 'hidden',
  },
})
