/*
 * Shows the suggested fees as a row of buttons, and nothing when there are none.
 */
import {PillButton} from '@dfs/components/Buttons/PillButton'
import {useI18nService} from '@dfs/useCases/useService'
import {View} from 'react-native'
import type {Review} from './EntryPanel'
import {styles} from './styles'

export function FeePills({review}: {review: Review}) {
  const i18nService = useI18nService()
  // Fees are decimal objects, so the selected one is found with eq: two objects for 500 are equal
  // in value but not under ===. Their text is the React key, which needs each fee to occur once.
  const {pills, entryFee, choosePill} = review.fee
  if (pills.length === 0) return null
  return (
    <View style={styles.pills}>
      {pills.map(fee => (
        <PillButton
          key={fee.toFixed()}
          title={i18nService.t(
            'pickSelection.multiLineReviewEntry.buttons.pill',
            {value: fee},
          )}
          isSelected={!!entryFee?.eq(fee)}
          prizeType={review.prizeType}
          style={styles.pill}
          onPress={() => choosePill(fee)}
        />
      ))}
    </View>
  )
}
