import {Picker as SystemPicker} from '@react-native-picker/picker'
import type {StyleProp, TextStyle} from 'react-native'

type PickerProps = {
  /** For those who can't see which field it is. */
  label: string
  options: readonly {label: string; value: string}[]
  value: string
  onChange: (value: string) => void
  style?: StyleProp<TextStyle>
}

/** One choice of a few: a wheel on iPhones, a list of the system's elsewhere. */
export function Picker({label, options, value, onChange, style}: PickerProps) {
  return (
    <SystemPicker
      accessibilityLabel={label}
      aria-label={label}
      mode="dialog"
      prompt={label}
      selectedValue={value}
      onValueChange={onChange}
      style={style}
    >
      {options.map(option => (
        <SystemPicker.Item key={option.value} {...option} />
      ))}
    </SystemPicker>
  )
}
