import type {StyleProp, TextStyle} from 'react-native'

export type PickerProps = {
  /** For those who can't see which field it is. */
  label: string
  options: readonly {label: string; value: string}[]
  value: string
  onChange: (value: string) => void
  style?: StyleProp<TextStyle>
}
