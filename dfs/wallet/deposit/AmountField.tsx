import {AmountInput} from '@dfs/components/AmountInput/AmountInput'
import {Masks} from '@dfs/enums/masks'
import {useI18nService} from '@dfs/useCases/useService'
import {applyMask} from '@platform/masks'
import type {TextInputElement} from '@platform/primitives'
import Decimal from 'decimal.js'
import {type Ref, useReducer, useState} from 'react'
import {walletStyles} from '../styles'

const masked = (dollars: string) =>
  applyMask({text: dollars, mask: Masks.CURRENCY_DOLLARS})

const inDollars = (cents: Decimal) =>
  cents.isNaN()
    ? ''
    : masked(cents.dividedBy(100).toFixed(0, Decimal.ROUND_HALF_UP)).masked

/** Takes whole dollars; the amount is in cents, and no number while it is empty. */
export function AmountField({
  ref,
  amount,
  max,
  isWrong,
  onChange,
  onPress,
}: {
  ref?: Ref<TextInputElement>
  amount: Decimal
  /** In cents. One digit more can be typed, so that the player learns of the limit. */
  max?: number
  isWrong: boolean
  onChange: (amount: Decimal) => void
  onPress: () => void
}) {
  const i18nService = useI18nService()
  const text = inDollars(amount)
  const maxLength =
    max === undefined ? max : inDollars(new Decimal(max)).length + 1
  // Digits come in at the end, wherever the player has touched the text, or in its place.
  const [isSelected, setIsSelected] = useState(false)
  const [, putCaretBack] = useReducer((count: number) => count + 1, 0)
  const selection = {start: isSelected ? 0 : text.length, end: text.length}

  const type = (typed: string) => {
    setIsSelected(false)
    const [whole = '', cents] = typed.split('.')
    const nothing = cents === undefined ? Number.NaN : 0
    onChange(new Decimal(masked(whole).bare || nothing).times(100))
  }

  return (
    <AmountInput
      ref={ref}
      accessibilityLabel={i18nService.t('wallet.paymentMethod.amount')}
      inputMode="numeric"
      value={text}
      selection={selection}
      maxLength={maxLength}
      style={[walletStyles.amount, isWrong && walletStyles.wrongAmount]}
      onChangeText={type}
      onFocus={() => setIsSelected(true)}
      onSelectionChange={({nativeEvent: {selection: now}}) => {
        if (now.start === 0 && now.end === text.length) return
        setIsSelected(false)
        if (now.start < text.length) putCaretBack()
      }}
      onPressIn={onPress}
      onBlur={() => {
        if (amount.isNaN()) onChange(new Decimal(0))
      }}
    />
  )
}
