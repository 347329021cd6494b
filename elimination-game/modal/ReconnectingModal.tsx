/*
 * Tells the player that the game is reconnecting and offers one button to leave. It keeps no timer
 * and watches no connection: it calls altOnPress on a tap and leaves showing and hiding to its
 * caller. The theme picks the text colour and is passed on to the button.
 */
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {combineStyles} from '../theme/combineStyles'
import {Fonts} from '../theme/fonts'
import {hpPixels} from '../theme/sizes'
import {useGetTheme} from '../theme/useGetTheme'
import {SecondaryModalButton} from './buttons'
import {SlideUpModal} from './SlideUpModal'

/** Stays until its caller hides it or the player leaves. */
export function ReconnectingModal({altOnPress}: {altOnPress: () => void}) {
  const theme = useGetTheme()
  const t = useTexts()
  // Styles are ready for each theme, so rendering only looks them up.
  const styles = themedStyles[theme]
  return (
    <SlideUpModal height="90%">
      <View style={styles.texts}>
        <Text style={styles.text}>
          {t('progressiveElimination.game.pleaseWait')}
        </Text>
        <Text style={styles.text}>
          {t('progressiveElimination.game.youAreReconnecting')}
        </Text>
      </View>
      <View style={styles.button}>
        <SecondaryModalButton
          label={t('progressiveElimination.game.exitMirell')}
          testID="close"
          onPress={altOnPress}
          theme={theme}
        />
      </View>
    </SlideUpModal>
  )
}

/**
 * The first set is shared and the two after it differ only in text colour. flex: 1 on the texts
 * takes the free height and pushes the button to the bottom of the sheet.
 */
const themedStyles = combineStyles(
  {
    texts: {flex: 1, justifyContent: 'space-evenly'},
    text: {
      fontFamily: Fonts.TekoBold,
      fontSize: hpPixels(48),
      textAlign: 'center',
    },
    button: {paddingBottom: hpPixels(32)},
  },
  {text: {color: Colors.WHITE}},
  {text: {color: Colors.BLACK}},
)
