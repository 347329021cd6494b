/*
 * Draws one small line with the amounts that are still open, or nothing at all.
 */
import {formatCents} from '@app/domain/money'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {Text} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet} from 'react-native'

/** What the open wagers can still win and lose, in cents. */
export function MatchupPendingScore({
  toWin,
  toLose,
  shouldShowPending,
}: {
  toWin: number | undefined
  toLose: number | undefined
  shouldShowPending: boolean
}) {
  const i18n = useI18n()
  // The amounts are compared with undefined and not tested for truth, so 0 is still shown; only an
  // unknown amount hides the line.
  if (!shouldShowPending || toWin === undefined || toLose === undefined) {
    return null
  }
  // The loss is negated before it is formatted, so a toLose of 2500 is formatted as -2500, while
  // the win gets its plus sign from the template.
  return (
    <Text style={styles.line}>
      {`${i18n.t('words.pending')}: +${formatCents(toWin)} / ${formatCents(-toLose)}`}
    </Text>
  )
}

const styles = StyleSheet.create({
  line: {
    ...text.note,
    color: Colors.pendingGray,
    fontSize: 13,
    textAlign: 'right',
  },
})
