/*
 * Draws a bordered box with centred text in the colours of the current theme. The styles are built
 * once when the module loads, and a render just picks the set that belongs to the theme, so a
 * change of theme builds no new styles.
 */
import {Notice} from '@platform/notice/Notice'
import {Text} from '@platform/primitives'
import {Colors} from '../theme/colors'
import {combineStyles} from '../theme/combineStyles'
import {Fonts} from '../theme/fonts'
import {hpPixels, wp, wpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'

export function GameAlert({text}: {text: string}) {
  const styles = themedStyles[useGetTheme()]
  return (
    <Notice style={styles.box}>
      <Text style={styles.text}>{text}</Text>
    </Notice>
  )
}

/**
 * The first set holds what the themes share, the two after it hold colours alone.
 */
const themedStyles = combineStyles(
  {
    box: {
      width: wp(90),
      paddingVertical: hpPixels(16),
      paddingHorizontal: wpPixels(12),
      borderRadius: 16,
      borderWidth: wpPixels(3),
      borderColor: Colors.GAME_ALERT_BORDER,
    },
    text: {
      fontFamily: Fonts.RobotoCondensed,
      fontSize: hpPixels(18),
      textAlign: 'center',
    },
  },
  {
    box: {backgroundColor: Colors.GAME_ALERT_BACKGROUND},
    text: {color: Colors.WHITE},
  },
  {box: {backgroundColor: Colors.WHITE}, text: {color: Colors.BLACK}},
)
