import {TextInput, type TextInputElement} from '@platform/primitives'
import {type ComponentProps, type Ref, useRef} from 'react'
import {withPoint} from './withPoint'

/** A field for dollars: what is typed on entering it takes the place of the old amount. */
export function AmountInput({
  value,
  onChangeText,
  onFocus,
  ...props
}: Omit<ComponentProps<typeof TextInput>, 'onChangeText'> & {
  ref?: Ref<TextInputElement>
  onChangeText: (typed: string) => void
}) {
  const cents = useRef('')
  const change = (typed: string) => {
    const read = withPoint(typed, value, cents.current)
    cents.current = read.cents
    onChangeText(read.text)
  }
  return (
    <TextInput
      inputMode="decimal"
      selectTextOnFocus
      {...props}
      value={value}
      onChangeText={change}
      onFocus={event => {
        cents.current = ''
        onFocus?.(event)
      }}
    />
  )
}
