/*
 * Turns an entry's amounts into labelled lines and draws them as two columns, labels beside
 * amounts. linesOf chooses and formats the lines without React, and the component maps that one
 * array twice, so the order in it is what pairs a label with its amount.
 */
import {formatCents} from '@app/domain/money'
import {text} from '@app/theme/look'
import {Text} from '@platform/primitives'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'

/** In cents. */
type EntryFigures = {
  balance?: number
  score?: number
  maxFutureGain?: number
  maxFutureLoss?: number
}

/**
 * The label is translated only when drawn. It is also the React key, so no two lines may share
 * one.
 */
type Line = {label: TextKey; amount: string}

/** A finished entry has nothing pending, and its balance is over. */
export function linesOf(
  {balance, score, maxFutureGain, maxFutureLoss = 0}: EntryFigures,
  isCompleted: boolean,
): Line[] {
  const total: Line = {
    label: 'words.score',
    amount: formatCents(score, 'exceptZero'),
  }
  if (isCompleted) return [total]
  // The loss arrives as a positive number and is negated for display: a gain of 4000 and a loss of
  // 2500 read "$40 / -$25". The default of 0 keeps a missing loss from becoming NaN.
  const gain = formatCents(maxFutureGain)
  return [
    total,
    {
      label: 'words.pending',
      amount: `${gain} / ${formatCents(-maxFutureLoss)}`,
    },
    {label: 'words.balance', amount: formatCents(balance, 'never')},
  ]
}

/** What an entry holds and may still win or lose. */
export function RoyaleCoffers({
  entryData,
  isCompleted = false,
}: {
  entryData: EntryFigures
  isCompleted?: boolean
}) {
  const i18n = useI18n()
  const lines = linesOf(entryData, isCompleted)
  return (
    <View style={styles.columns}>
      <View>
        {lines.map(({label}) => (
          <Text key={label} style={styles.label}>
            {`${i18n.t(label)}:`}
          </Text>
        ))}
      </View>
      <View>
        {lines.map(({label, amount}) => (
          <Text key={label} style={styles.amount}>
            {amount}
          </Text>
        ))}
      </View>
    </View>
  )
}

/**
 * Labels and amounts differ in font size, so the shared lineHeight is what keeps the two columns
 * level.
 */
const styles = StyleSheet.create({
  columns: {flexDirection: 'row', gap: 8},
  label: {...text.note, lineHeight: 22},
  amount: {...text.label, fontSize: 16, lineHeight: 22},
})
