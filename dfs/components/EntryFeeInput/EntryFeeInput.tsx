import type {Amount} from '@dfs/formats/decimals'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {isBrowser} from '@platform/device/os'
import {Text, TextInput, type TextInputElement} from '@platform/primitives'
import type Decimal from 'decimal.js'
import {type Ref, useImperativeHandle, useState} from 'react'
import {
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {changeFee, dollars} from './changeFee'

export type EntryFeeInputHandle = {
  /** Shows a fee that was set elsewhere, in dollars, and reports nothing. */
  updateEntryFeeRaw: (text: string) => void
}

/** Takes a fee in dollars and reports it in cents, within the contest's limits. */
export function EntryFeeInput({
  ref,
  entryFee,
  setEntryFee,
  minEntryFee,
  maxEntryFee,
  setExceededMax,
  autofocus = false,
  disabled = false,
  entryFeeRef,
  style,
  textStyle,
  prependStyle,
}: {
  ref?: Ref<EntryFeeInputHandle>
  /** In cents, like all fees here. Only the first one fills the field. */
  entryFee?: Amount
  setEntryFee: (fee: Decimal | null) => void
  minEntryFee?: Amount
  maxEntryFee?: Amount
  /** Whether a typed fee was cut down to the maximum. */
  setExceededMax?: (hasExceeded: boolean) => void
  autofocus?: boolean
  disabled?: boolean
  /** The text field itself. */
  entryFeeRef?: Ref<TextInputElement>
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Of the dollar sign. */
  prependStyle?: StyleProp<TextStyle>
}) {
  const i18nService = useI18nService()
  const [text, setText] = useState(() => dollars(entryFee))
  useImperativeHandle(ref, () => ({updateEntryFeeRaw: setText}), [])

  const change = (typed: string) => {
    const result = changeFee(typed, {min: minEntryFee, max: maxEntryFee})
    if (!result) return
    setText(result.text)
    if (result.exceededMax !== undefined) setExceededMax?.(result.exceededMax)
    setEntryFee(result.fee)
  }

  return (
    <View style={[themedStyles.row, style]}>
      <Text style={[themedStyles.sign, textStyle, prependStyle]}>$</Text>
      <TextInput
        ref={entryFeeRef}
        accessibilityLabel={i18nService.t('labels.entryFee')}
        value={text}
        onChangeText={change}
        keyboardType="numeric"
        autoFocus={autofocus}
        editable={!disabled}
        style={[themedStyles.amount, textStyle, isBrowser && asWideAs(text)]}
      />
    </View>
  )
}

/** A browser's field doesn't grow with its text. */
const asWideAs = (text: string) => ({width: `${text.length + 0.5}ch` as never})

export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: scaledWidth(8),
    },
    sign: {...Typography.INPUT, fontSize: scaledWidth(32)},
    amount: {
      ...Typography.INPUT,
      fontSize: scaledWidth(60),
      minWidth: scaledWidth(100),
    },
  },
})
