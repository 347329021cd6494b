/*
 * Draws one prize type as a radio button with its payouts for the current picks. The lines come
 * from payoutLines; when it yields none, noPayoutText gives the reason in their place. A press
 * only reports the type to review, and the mark moves when review comes back with a new prizeType.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {ShieldIcon} from '@dfs/icons/game'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import type {Review} from './EntryPanel'
import {noPayoutText, payoutLines} from './rules'
import {styles} from './styles'

const TEXTS = 'pickSelection.multiLineReviewEntry.buttons'

/** One way to be paid, with what it pays for these picks. */
export function PrizeTypeBox({
  type,
  review,
}: {
  type: PickEmPrizeTypes
  review: Review
}) {
  const {multipliers, prizeType, problem} = review
  // Decides the dot and the checked state even when the picks have a problem; only the coloured
  // border and fill also need there to be no problem.
  const isCurrent = type === prizeType
  const isCoverage = type === PickEmPrizeTypes.flex
  // Rows for 0 correct answers are dropped and the rest sorted downwards: rows for 0, 2 and 3
  // become lines for 3 and 2. A missing quote gives an empty list, never undefined, so the length
  // can be tested below. The number of correct answers is each line's key and must not repeat.
  const lines = payoutLines(multipliers?.[type])
  return (
    <PressableOpacity
      accessibilityRole="radio"
      aria-checked={isCurrent}
      style={[
        styles.prizeType,
        isCurrent &&
          !problem &&
          (isCoverage ? styles.chosenCoverage : styles.chosenPrizeType),
      ]}
      onPress={() => review.choosePrizeType(type)}
    >
      <View style={styles.prizeTitle}>
        <View style={[styles.circle, isCoverage && styles.coverageCircle]}>
          {isCurrent && (
            <View style={[styles.dot, isCoverage && styles.coverageDot]} />
          )}
        </View>
        <TextWrapper
          interceptTouch
          i18nKey={`${TEXTS}.${type}`}
          style={styles.prizeName}
        />
        {isCoverage && (
          <ShieldIcon width={scaledWidth(15)} color={COLORS.COVERAGE_LIGHT} />
        )}
      </View>
      {lines.map(({correctAnswers, multiplier}) => (
        <TextWrapper
          key={correctAnswers}
          interceptTouch
          i18nKey={`${TEXTS}.payout`}
          additionalOptions={{numCorrect: correctAnswers, multiplier}}
          style={styles.payoutLine}
          alternateStyle={styles.multiple}
        />
      ))}
      {lines.length === 0 && (
        <TextWrapper
          interceptTouch
          {...noPayoutText(type, review.legsOf(type))}
          style={styles.payoutLine}
        />
      )}
    </PressableOpacity>
  )
}
