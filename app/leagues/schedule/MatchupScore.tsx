/*
 * Draws a score according to its type: a number is an amount coloured by its sign, and a text is
 * shown as it is.
 */
import {formatCents} from '@app/domain/money'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

/** In cents, or a text where there is nothing to count. */
export function MatchupScore({score}: {score: number | string | undefined}) {
  const i18n = useI18n()
  if (typeof score === 'number') {
    // The result names one of the styles below: 1250 is won and gets a plus, -1250 is lost, and 0
    // is even without a plus.
    const sign = score > 0 ? 'won' : score < 0 ? 'lost' : 'even'
    return (
      <Text style={[text.label, styles[sign]]}>
        {score > 0 && '+'}
        {formatCents(score)}
      </Text>
    )
  }
  // Texts are recognised by comparing them with the translations, so whoever builds the score has
  // to take it from the same keys in the same language. Any other text keeps the plain label
  // style.
  const isMissing = score === i18n.t('leagueHome.schedule.noScore')
  const isSmall = [
    i18n.t('leagueHome.schedule.notApplicable'),
    i18n.t('leagueHome.schedule.bye'),
  ].includes(score ?? '')
  return (
    <Text
      style={[text.label, isMissing && styles.missing, isSmall && styles.small]}
    >
      {score}
    </Text>
  )
}

const styles = StyleSheet.create({
  won: {color: Colors.winnerGreen},
  even: {color: Colors.inactiveGray},
  lost: {color: Colors.loserRed},
  missing: {marginRight: 12},
  small: {...text.note, color: Colors.darkMediumGray},
})
