import {TextInput, type TextInputElement} from '@platform/primitives'
import type {ComponentProps, Ref} from 'react'
import {withPoint} from './withPoint'

/** A field for dollars: what is typed on entering it takes the place of the old amount. */
export function AmountInput({
  value,
  onChangeText,
  ...props
}: Omit<ComponentProps<typeof TextInput>, 'onChangeText'> & {
  ref?: Ref<TextInputElement>
  onChangeText: (typed: string) => void
}) {
  return (
    <TextInput
      inputMode="decimal"
      selectTextOnFocus
      {...props}
      value={value}
      onChangeText={typed => onChangeText(withPoint(typed, value))}
    />
  )
}
