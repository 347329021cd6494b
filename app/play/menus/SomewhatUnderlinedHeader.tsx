/*
 * Draws a title with a thin line centred below it, whose width is estimated from the number of
 * characters and not measured.
 */
import {res} from '@app/constants/res'
import {hp, wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {PeltoText} from '@app/ui/PeltoText'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'

/**
 * Worked out once, when the module loads.
 */
const fontSize = wp(6.25)

type SomewhatUnderlinedHeaderProps = {
  title: string
  textStyle?: StyleProp<TextStyle>
  /** The greater, the shorter the line. */
  barDenom?: number
}

export function SomewhatUnderlinedHeader({
  title,
  textStyle,
  barDenom = 2.5,
}: SomewhatUnderlinedHeaderProps) {
  // With a fontSize of 24, a title of 20 characters gets a line of 24 * 20 / 2.5 = 192. A fontSize
  // in textStyle doesn't change this.
  const width = (fontSize * title.length) / barDenom
  return (
    <View style={styles.column}>
      <PeltoText style={[styles.title, textStyle]} overrideText={title} />
      <View style={[styles.line, {width}]} />
    </View>
  )
}

/**
 * The maxWidth stops a long title's line at the width of the column.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: 1.5, paddingVertical: hp(2.5)},
  title: {
    color: Colors.darkGolfBlue,
    fontFamily: res.Fonts.SuperetteMedium,
    fontSize,
    textAlign: 'center',
  },
  line: {backgroundColor: Colors.peltoPink, height: 1.5, maxWidth: '100%'},
})
