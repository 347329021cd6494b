/*
 * Lets the player type an amount and shows below it what that could win. The input writes straight
 * into the fee object it was handed, so the panel and its button work with the same amount.
 */
import {EntryFeeInput} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {View} from 'react-native'
import {winUpTo} from './entryFee'
import type {AmountsProps} from './FeeTiles'
import {styles} from './styles'

const TEXTS = 'wheels.reviewEntry'

/** An amount of the player's own. */
export function CustomFee({fee, maxMultiplier, isBusy}: AmountsProps) {
  const {entryFee} = fee
  // With no amount yet, `gt(0)` isn't called and the result is undefined, so a missing fee and a
  // fee of 0 both give the text for an unset amount.
  return (
    <View style={styles.custom}>
      <EntryFeeInput
        ref={fee.field}
        entryFee={entryFee}
        setEntryFee={fee.set}
        {...fee.limits}
        autofocus={!fee.isForced}
        disabled={isBusy}
        style={styles.customAmount}
        textStyle={styles.customInput}
      />
      <TextWrapper
        {...(entryFee?.gt(0)
          ? {
              i18nKey: `${TEXTS}.customEntryFeePayout`,
              additionalOptions: {
                maxPayout: winUpTo(entryFee, maxMultiplier),
              },
            }
          : {i18nKey: `${TEXTS}.customEntryFeeNotSetPayout`})}
        style={styles.customPayout}
      />
    </View>
  )
}
