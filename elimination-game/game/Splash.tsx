/*
 * Shows a logo, a headline, the start time and a spinning coin in one column. The contest is read
 * from the store by its id, so the start line follows a changed time. The formatter gets the key
 * of the text and the translate function along with the time, and builds the whole sentence.
 */
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {formatStartTextSplash} from '../formats/startTimes'
import {SpinningCoin} from '../motion/SpinningCoin'
import {contestSelector} from '../store/selectors'
import {useSelected} from '../store/store'
import {useTexts} from '../texts/initI18n'
import {Colors} from '../theme/colors'
import {Fonts} from '../theme/fonts'
import {Images} from '../theme/images'
import {hp, hpPixels} from '../theme/sizes'

/** Before the waiting room opens: when the next game starts. */
export function Splash({contestId}: {contestId: string}) {
  const t = useTexts()
  // The contest or its waiting room may be missing, in which case the formatter gets undefined as
  // the time.
  const contest = useSelected(contestSelector, contestId)
  return (
    <View style={styles.column}>
      <Picture source={Images.mirellLogo} fit="contain" style={styles.logo} />
      <Text style={styles.title}>
        {t('progressiveElimination.splash.boxTitle')}
      </Text>
      <Text style={styles.start}>
        {formatStartTextSplash(
          contest?.waitingRoom?.startTime,
          'progressiveElimination.splash.subTitle',
          t,
        )}
      </Text>
      <View style={styles.coin}>
        <SpinningCoin size={hpPixels(150)} />
      </View>
    </View>
  )
}

/**
 * The logo's box is as wide as the column, while fit="contain" keeps the picture's proportions
 * inside it. The negative margin below draws the title closer to the logo.
 */
const styles = StyleSheet.create({
  column: {flex: 1, alignItems: 'center', paddingTop: hp(10)},
  logo: {width: '100%', height: hpPixels(303), marginBottom: hpPixels(-8)},
  title: {
    color: Colors.WHITE,
    fontFamily: Fonts.RobotoCondensedBold,
    fontSize: hpPixels(35),
    textAlign: 'center',
    marginBottom: hpPixels(8),
  },
  start: {
    color: Colors.WHITE,
    fontFamily: Fonts.RobotoCondensed,
    fontWeight: '500',
    fontSize: hpPixels(25),
    lineHeight: hpPixels(24),
    textAlign: 'center',
  },
  coin: {marginVertical: hpPixels(24)},
})
