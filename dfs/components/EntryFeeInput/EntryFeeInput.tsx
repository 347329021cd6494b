import {AmountInput} from '@dfs/components/AmountInput/AmountInput'
import type {Amount} from '@dfs/formats/decimals'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {isBrowser} from '@platform/device/os'
import {Text, type TextInputElement} from '@platform/primitives'
import {type Ref, useImperativeHandle, useState} from 'react'
import {
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {type AtLimit, atLimit, dollars, type Fee, readFee} from './typedFee'

export type EntryFeeInputHandle = {
  /** Shows a fee that was set elsewhere, in dollars, and reports nothing. */
  updateEntryFeeRaw: (text: string) => void
}

/** An amount that the player can't mean; it would only run out of the field. */
const LONGEST = 10

/**
 * Takes a fee in dollars and reports it in cents. The contest's limits count once the
 * field is left: on its way to "15" a player types "1".
 */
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
  onPressIn,
  style,
  textStyle,
  prependStyle,
}: {
  ref?: Ref<EntryFeeInputHandle>
  /** In cents, like all fees here. Only the first one fills the field. */
  entryFee?: Amount
  /** With the limit that took the place of a typed fee. */
  setEntryFee: (fee: Fee, limit?: AtLimit['limit']) => void
  minEntryFee?: Amount
  maxEntryFee?: Amount
  /** Whether the typed fee is above the maximum, or was cut down to it. */
  setExceededMax?: (hasExceeded: boolean) => void
  autofocus?: boolean
  disabled?: boolean
  /** The text field itself. */
  entryFeeRef?: Ref<TextInputElement>
  onPressIn?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Of the dollar sign. */
  prependStyle?: StyleProp<TextStyle>
}) {
  const i18nService = useI18nService()
  const [text, setText] = useState(() => dollars(entryFee))
  useImperativeHandle(ref, () => ({updateEntryFeeRaw: setText}), [])

  const limits = {min: minEntryFee, max: maxEntryFee}

  const change = (typed: string) => {
    const read = readFee(typed)
    if (!read) return
    setText(read.text)
    if (read.fee) setExceededMax?.(atLimit(read.fee, limits)?.limit === 'max')
    setEntryFee(read.fee)
  }
  const leave = () => {
    const cut = atLimit(readFee(text)?.fee ?? null, limits)
    if (!cut) return
    setText(cut.text)
    setEntryFee(cut.fee, cut.limit)
  }

  return (
    <View style={[themedStyles.row, style]}>
      <Text style={[themedStyles.sign, textStyle, prependStyle]}>$</Text>
      <AmountInput
        ref={entryFeeRef}
        accessibilityLabel={i18nService.t('labels.entryFee')}
        value={text}
        maxLength={LONGEST}
        onChangeText={change}
        onBlur={leave}
        onPressIn={onPressIn}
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
