import {res} from '@app/constants/res'
import {formatCents} from '@app/domain/money'
import {wp} from '@app/domain/screenShares'
import {getOddsInfo} from '@app/play/wager/oddsInfo'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {PeltoText} from '@app/ui/PeltoText'
import {Text} from '@platform/primitives'
import type {GolfChoice} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'

type ChoiceOddsProps = {
  choice: GolfChoice
  /** Without the sample, since the panel below tells what the player's own stake wins. */
  isShort: boolean
}

/** The odds, and what a hundred dollars would win. */
export function ChoiceOdds({choice, isShort}: ChoiceOddsProps) {
  const {oddsText, defaultWager, defaultWin} = getOddsInfo({
    odds: choice.choiceData?.odds,
  })
  if (isShort) return <Text style={styles.large}>{oddsText}</Text>
  return (
    <View style={styles.lines}>
      <Text style={styles.odds}>{oddsText}</Text>
      <PeltoText
        additionalOptions={{value: formatCents(defaultWager)}}
        i18nKey="pickSelection.wagerValue"
        style={styles.sample}
      />
      <PeltoText
        additionalOptions={{value: formatCents(defaultWin)}}
        i18nKey="pickSelection.toWinValue"
        style={styles.sample}
      />
    </View>
  )
}

const odds = {
  color: Colors.darkBlue,
  fontFamily: res.Fonts.FoundersGroteskSemiBold,
} as const

const styles = StyleSheet.create({
  lines: {alignItems: 'flex-end'},
  odds: {...odds, fontSize: 17},
  large: {...odds, fontSize: 22, textAlign: 'center'},
  // Beside a golfer's picture a small phone has less room.
  sample: {...text.note, fontSize: Math.min(13, wp(3.3)), lineHeight: 16},
})
