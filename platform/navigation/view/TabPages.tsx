import {StyleSheet} from 'react-native'
import {Screen, ScreenContainer} from 'react-native-screens'
import type {TabPagesProps} from './page'

/** Every built tab stays alive; the phone only draws the selected one. */
export function TabPages({pages, selected}: TabPagesProps) {
  return (
    <ScreenContainer hasTwoStates style={styles.fill}>
      {pages.map(({key, content}) => (
        <Screen
          key={key}
          activityState={key === selected ? 2 : 0}
          style={StyleSheet.absoluteFill}
        >
          {content}
        </Screen>
      ))}
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
