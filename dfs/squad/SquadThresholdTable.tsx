/*
 * Renders the payout table of a squad, one row for each threshold: the range of the combined
 * statistic, its multiplier and, when an entry fee is given, the amount paid. The statistic's
 * label comes from the store by `contestId`; the rest comes through the props. A threshold that
 * has moved gets a triangle and its own text style, unless the caller switches that off.
 */
import type {Amount} from '@dfs/formats/decimals'
import {multiplyPayout} from '@dfs/formats/money'
import {useSelected} from '@dfs/store'
import {selectSquadActiveStatisticProperties} from '@dfs/store/selectors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {isDefined} from '@platform/values/isDefined'
import {View} from 'react-native'
import {styles} from './styles'
import {Triangle} from './Triangle'
import {hasMoved, type MarkedThreshold} from './thresholds'

const TEXTS = 'squad.payoutTable'

/** What the squad must reach together, and what that pays. */
export function SquadThresholdTable({
  contestId,
  thresholds,
  highlightColumn,
  entryFee,
  disableDirection = false,
}: {
  contestId: string
  /**
   * Shown in the order given, so the last element gets the last row's style; `tier` is the row's
   * key and must be unique.
   */
  thresholds: readonly MarkedThreshold[]
  /**
   * Chooses the column to light up; left out, neither is lit.
   */
  highlightColumn?: 'thresholds' | 'payouts'
  /** In cents; without one there are no payouts. */
  entryFee?: Amount
  disableDirection?: boolean
}) {
  const i18nService = useI18nService()
  const {statLabel} = useSelected(selectSquadActiveStatisticProperties, {
    contestId,
  })
  const isRangeLit = highlightColumn === 'thresholds'

  // `end` is exclusive while the text is inclusive, hence the minus one: a start of 10 and an end
  // of 15 read as 10 to 14. Without an end the range is open upwards and takes the wording of the
  // last threshold.
  const range = ({start, end}: MarkedThreshold) => {
    const options = {start, statLabel: statLabel.i18nKey}
    return isDefined(end)
      ? i18nService.t(`${TEXTS}.threshold`, {...options, end: end - 1})
      : i18nService.t(`${TEXTS}.lastThreshold`, options)
  }
  return (
    <View style={styles.table}>
      <Text style={styles.tableTitle}>{i18nService.t(`${TEXTS}.title`)}</Text>
      {thresholds.map((threshold, index) => {
        // Governs both the triangle and the text style, so they appear together. On a marked row,
        // a direction other than 'up' draws the triangle pointing down.
        const isMarked = !disableDirection && hasMoved(threshold)
        const {multiplier, directionMoved} = threshold
        return (
          <View
            key={threshold.tier}
            style={[
              styles.tableRow,
              index === thresholds.length - 1 && styles.lastRow,
            ]}
          >
            <View
              style={[
                styles.cell,
                entryFee ? styles.rangeBesidePayout : styles.range,
                isRangeLit && styles.litCell,
              ]}
            >
              {isMarked && <Triangle isUp={directionMoved === 'up'} />}
              <Text
                style={[
                  styles.cellText,
                  isRangeLit && styles.litText,
                  isMarked && styles.movedText,
                ]}
              >
                {range(threshold)}
              </Text>
            </View>
            <View style={[styles.cell, styles.multiplier]}>
              <Text style={[styles.cellText, styles.multiplierText]}>
                {i18nService.t(`${TEXTS}.multiplier`, {value: multiplier})}
              </Text>
            </View>
            {entryFee && (
              <View
                style={[
                  styles.cell,
                  styles.payout,
                  highlightColumn === 'payouts' && styles.litCell,
                ]}
              >
                <Text style={[styles.cellText, styles.payoutText]}>
                  {i18nService.t(`${TEXTS}.payout`, {
                    amount: multiplyPayout(multiplier, entryFee),
                  })}
                </Text>
              </View>
            )}
          </View>
        )
      })}
    </View>
  )
}
