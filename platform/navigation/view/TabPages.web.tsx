import {StyleSheet, View} from 'react-native'
import type {TabPagesProps} from './page'
import {covered} from './pageStyles'

/** Every built tab stays alive and keeps its size; only the selected one is seen. */
export function TabPages({pages, selected}: TabPagesProps) {
  return (
    <View style={styles.fill}>
      {pages.map(({key, content}) => (
        <View
          key={key}
          {...(key !== selected && covered)}
          style={StyleSheet.absoluteFill}
        >
          {content}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
