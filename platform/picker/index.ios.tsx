/*
 * Draws a field with the chosen option's label and, once pressed, a sheet from below with the
 * system's wheel. The parent owns the value: each turn of the wheel goes straight to onChange and
 * comes back through value. The only state here is whether the sheet is open, so closing it, by
 * whichever way, neither confirms nor undoes a choice.
 */
import {Text} from '@platform/primitives'
import {Picker as Wheel} from '@react-native-picker/picker'
import {useState} from 'react'
import {Modal, Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {PickerProps} from './types'

/** An iPhone's wheel is far higher than a field, so the field opens it in a sheet. */
export function Picker({label, options, value, onChange, style}: PickerProps) {
  const [isOpen, setIsOpen] = useState(false)
  const insets = useSafeAreaInsets()
  // Undefined when no option has this value; the field then stays blank.
  const chosen = options.find(option => option.value === value)
  // A View doesn't hand text styles down to the Text in it, so they are split off: of {color:
  // 'red', padding: 8}, the colour goes to the label and the arrow, the padding to the frame.
  // Without a style, flatten gives undefined, hence the empty object.
  const {color, fontFamily, fontSize, ...frame} =
    StyleSheet.flatten(style) ?? {}
  const close = () => setIsOpen(false)

  return (
    <>
      <Pressable
        accessibilityRole="combobox"
        accessibilityLabel={label}
        accessibilityValue={{text: chosen?.label}}
        aria-expanded={isOpen}
        style={[styles.field, frame]}
        onPress={() => setIsOpen(true)}
      >
        <Text
          numberOfLines={1}
          style={[styles.choice, {color, fontFamily, fontSize}]}
        >
          {chosen?.label}
        </Text>
        <View style={[styles.arrow, {borderTopColor: color}]} />
      </Pressable>
      <Modal
        transparent
        animationType="slide"
        visible={isOpen}
        onRequestClose={close}
      >
        <Pressable
          accessibilityLabel="Close"
          style={styles.beside}
          onPress={close}
        />
        <View style={[styles.sheet, {paddingBottom: insets.bottom}]}>
          <View style={styles.bar}>
            <Text style={styles.title}>{label}</Text>
            <Pressable accessibilityRole="button" hitSlop={12} onPress={close}>
              <Text style={styles.done}>Done</Text>
            </Pressable>
          </View>
          <Wheel
            accessibilityLabel={label}
            selectedValue={value}
            onValueChange={onChange}
            itemStyle={styles.option}
          >
            {options.map(option => (
              <Wheel.Item key={option.value} {...option} />
            ))}
          </Wheel>
        </View>
      </Modal>
    </>
  )
}

/**
 * The arrow has no size of its own: its 6 px top border between two transparent 5 px sides makes a
 * triangle 10 wide and 6 high, pointing down. In the sheet's modal, beside takes all the height
 * that the sheet leaves, so a press anywhere above closes it.
 */
const styles = StyleSheet.create({
  field: {flexDirection: 'row', alignItems: 'center', gap: 4},
  choice: {flex: 1},
  /** A triangle. */
  arrow: {
    borderTopWidth: 6,
    borderRightWidth: 5,
    borderLeftWidth: 5,
    borderRightColor: 'transparent',
    borderLeftColor: 'transparent',
  },
  beside: {flex: 1},
  sheet: {
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: 'white',
    boxShadow: '0 0 24px rgba(0, 0, 0, 0.3)',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingTop: 16,
  },
  title: {fontSize: 17, color: '#1B4966'},
  done: {fontSize: 17, fontWeight: '600', color: '#018396'},
  option: {color: '#1B4966'},
})
