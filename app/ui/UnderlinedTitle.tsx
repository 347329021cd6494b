import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {isBrowser} from '@platform/device/os'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {PeltoText} from './PeltoText'

const fontSize = wp(6)

/**
 * Room for the last letter, which some phones cut off in a centred text.
 * As much before the first one keeps the text over its line.
 */
const ROOM = isBrowser ? '' : '  '

type UnderlinedTitleProps = {
  title?: string
  containerStyle?: StyleProp<ViewStyle>
}

export function UnderlinedTitle({
  title = '',
  containerStyle,
}: UnderlinedTitleProps) {
  const width = (fontSize * title.length) / 2.5
  return (
    <View style={[styles.column, containerStyle]}>
      <PeltoText style={styles.title} overrideText={ROOM + title + ROOM} />
      <View style={[styles.line, {width}]} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center'},
  title: {
    color: Colors.darkGolfBlue,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize,
    textAlign: 'center',
  },
  line: {height: 1.5, backgroundColor: Colors.peltoPink},
})
