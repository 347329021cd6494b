/*
 * Hands the choice to the system's own picker and keeps no state: value comes from the parent and
 * a new one goes to onChange.
 */
import {Picker as SystemPicker} from '@react-native-picker/picker'
import {StyleSheet} from 'react-native'
import type {PickerProps} from './types'

/** One choice of a few, from a list of the system's. */
export function Picker({label, options, value, onChange, style}: PickerProps) {
  // The arrow is drawn by the picker, not by the style, so the text colour is passed to it
  // separately.
  return (
    <SystemPicker
      accessibilityLabel={label}
      aria-label={label}
      mode="dialog"
      dropdownIconColor={StyleSheet.flatten(style)?.color}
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
