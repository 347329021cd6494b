/*
 * Lays out one wager as a row: the player and the pick on the left, the stake above the outcome on
 * the right. The fractional odds are used in two forms, American beside the pick and decimal for
 * the outcome text. Nothing of the wager is looked up here; useWagerItems prepares these values
 * for a list.
 */
import {outcomeColor} from '@app/bets/outcomeColor'
import {formatCents} from '@app/domain/money'
import {formatOdds, Odds} from '@app/domain/odds'
import {formatWagerResult} from '@app/domain/wagerTexts'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {RoundedUserImageWithFallback} from '@app/ui/RoundedUserImageWithFallback'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import type {Odds as FractionalOdds, WagerScore} from '@services/shared/records'
import {StyleSheet, View} from 'react-native'

export type WagerCardProps = {
  username: string
  profileURL?: string
  choiceTitle: string
  /**
   * A fraction of win to stake: 3 over 2 wins 15,000 cents on 10,000.
   */
  odds?: FractionalOdds
  /** In cents. */
  wagerValue: number
  /**
   * As long as it holds no result, the card tells what could be won.
   */
  wagerResults?: WagerScore
  showBottomBorder?: boolean
}

/** "Scheffler (+150)" */
function pickText(choiceTitle: string, odds: FractionalOdds | undefined) {
  // Odds of 3 over 2 give 150 and read "(+150)". A negative number brings its own sign, so only a
  // positive one needs the plus added.
  const american = formatOdds(odds, Odds.American)
  // While the name is being read, odds alone would say nothing.
  if (american === undefined || !choiceTitle) return choiceTitle
  return `${choiceTitle} (${american > 0 ? '+' : ''}${american})`
}

/** One player's wager on a question. */
export function WagerCard({
  username,
  profileURL,
  choiceTitle,
  odds,
  wagerValue,
  wagerResults,
  showBottomBorder = false,
}: WagerCardProps) {
  const i18n = useI18n()
  // The fallback catches null as well as undefined. A default in the parameter list would let null
  // through, and taking it apart would throw.
  const {wagerResult, score} = wagerResults ?? {}
  // The stake and the odds are needed while there is no score: the text then names the possible
  // win, +$150 for 10,000 cents at 3 over 2.
  const outcome = formatWagerResult({
    wagerResult,
    score,
    amountRisked: wagerValue,
    i18n,
    decimalOdds: formatOdds(odds, Odds.Decimal, false),
  })
  // Grey is for results that outcomeColor has no colour for.
  const color = outcomeColor(wagerResult) ?? Colors.greyText

  // The picture is keyed by its address, so a new address mounts it afresh and drops whatever
  // state the old one had.
  return (
    <View style={[styles.row, showBottomBorder && styles.divided]}>
      <View style={styles.pick}>
        <View style={styles.player}>
          <RoundedUserImageWithFallback
            key={profileURL}
            imageUrl={profileURL}
            resizeMode="cover"
            size={30}
          />
          <Text numberOfLines={1} style={styles.username}>
            {username}
          </Text>
        </View>
        <Text numberOfLines={2} style={styles.choice}>
          {pickText(choiceTitle, odds)}
        </Text>
      </View>
      <View style={styles.figures}>
        <Text style={styles.figure}>
          {i18n.t('questionComponent.wager', {
            amountRisked: formatCents(wagerValue),
          })}
        </Text>
        <Text style={[styles.figure, styles.outcome, {color}]}>{outcome}</Text>
      </View>
    </View>
  )
}

const border = Colors.borderGray
const borderWidth = StyleSheet.hairlineWidth

/**
 * The figures take 37% of the width and the pick takes the rest. Stake and outcome both have flex
 * 1, so they share the height of the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: 76},
  divided: {borderBottomColor: border, borderBottomWidth: borderWidth},
  pick: {
    flex: 1,
    gap: 4,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  player: {alignItems: 'center', flexDirection: 'row', gap: 8},
  username: {...text.label, flexShrink: 1},
  choice: {...text.note, color: Colors.darkBlue},
  figures: {
    borderLeftColor: border,
    borderLeftWidth: borderWidth,
    width: '37%',
  },
  figure: {
    ...text.note,
    flex: 1,
    paddingHorizontal: 4,
    paddingVertical: 9,
    textAlign: 'center',
  },
  outcome: {borderTopColor: border, borderTopWidth: borderWidth},
})
