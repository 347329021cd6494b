/*
 * Lets the player type a fee in a field that takes focus at once and is given the fee's limits.
 * The button ends typing through fee.stopTyping, which calls keepWithinLimits before the pills
 * return.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {EntryFeeInput} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import {useKeyboardHeight} from '@dfs/useCases/screen/useKeyboardHeight'
import {isIOS} from '@platform/device/os'
import {View} from 'react-native'
import {styles} from './styles'
import type {SquadReview} from './useSquadReview'

/** An amount of the player's own. */
export function CustomFee({review}: {review: SquadReview}) {
  const {fee} = review
  // Used for the margin on iOS only; the review screen turns off the scroll view's own adjustment
  // for the keyboard.
  const keyboardHeight = useKeyboardHeight()
  return (
    <View style={[styles.custom, isIOS && {marginBottom: keyboardHeight}]}>
      <EntryFeeInput
        autofocus
        entryFee={fee.entryFee}
        setEntryFee={fee.set}
        {...fee.limits}
        textStyle={styles.amount}
      />
      <PrimaryButton
        text={{i18nKey: 'squad.reviewEntry.acceptCustomEntryFee'}}
        style={styles.button}
        onPress={fee.stopTyping}
      />
    </View>
  )
}
