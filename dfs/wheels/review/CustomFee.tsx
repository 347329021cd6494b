import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {useI18nService} from '@dfs/useCases/useService'
import {Text, TextInput, type TextInputElement} from '@platform/primitives'
import {useEffect, useRef} from 'react'
import {View} from 'react-native'
import {winUpTo} from './entryFee'
import type {AmountsProps} from './FeeTiles'
import {styles} from './styles'

const TEXTS = 'wheels.reviewEntry'

/** An amount of the player's own. */
export function CustomFee({fee, maxMultiplier, isBusy}: AmountsProps) {
  const {entryFee, maxEntryFee, typed} = fee
  const i18nService = useI18nService()
  const input = useRef<TextInputElement>(null)
  const isAtMost = !!entryFee?.eq(maxEntryFee)
  // biome-ignore lint/correctness/useExhaustiveDependencies: again with each amount
  useEffect(() => {
    if (!isAtMost) input.current?.focus()
  }, [isAtMost, entryFee, maxEntryFee])

  return (
    <View style={styles.custom}>
      <View style={styles.customAmount}>
        <Text style={styles.dollar}>$</Text>
        <TextInput
          ref={input}
          accessibilityLabel={i18nService.t(`${TEXTS}.customAmount`)}
          inputMode="decimal"
          placeholder="0"
          readOnly={isBusy}
          value={typed}
          style={[
            styles.customInput,
            // Browsers give a field a width of their own.
            {width: styles.digit.width * Math.max(1, typed.length + 0.5)},
          ]}
          onChangeText={fee.type}
        />
      </View>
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
