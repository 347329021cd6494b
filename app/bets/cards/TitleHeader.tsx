/*
 * Draws the dark band with a question's title, which is cut by its number of characters and not by
 * its width.
 */
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'

const MAX_LENGTH = 85

/**
 * A title of 85 characters stays whole; one of 86 loses its last character and gains three dots,
 * which makes 88.
 */
export const shortened = (title: string): string =>
  title.length > MAX_LENGTH ? `${title.slice(0, MAX_LENGTH)}...` : title

/** The band above a question's wagers. */
export function TitleHeader({questionTitle}: {questionTitle: string}) {
  return (
    <View style={styles.band}>
      <Text accessibilityRole="header" style={styles.title}>
        {shortened(questionTitle)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: Colors.darkBlue,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  title: {...text.label, color: Colors.white, textAlign: 'center'},
})
