import {StyleSheet, View, type ViewStyle} from 'react-native'
import type {TabPagesProps} from './page'

/** Every built tab stays alive and keeps its size; only the selected one is seen. */
export function TabPages({pages, selected}: TabPagesProps) {
  return (
    <View style={styles.fill}>
      {pages.map(({key, content}) => (
        <View
          key={key}
          style={[styles.page, key !== selected && styles.hidden]}
        >
          {content}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  page: StyleSheet.absoluteFill,
  hidden: {visibility: 'hidden', pointerEvents: 'none'} as ViewStyle,
})
