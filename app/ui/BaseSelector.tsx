import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Palette} from '@app/theme/Palette'
import {Text} from '@platform/primitives'
import {type ComponentType, useState} from 'react'
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import {Button} from './Button'
import {Icon} from './Icon'
import {OptionList} from './OptionList'

type BaseSelectorProps<Item extends object> = {
  /** By each item's value. */
  items?: Readonly<Record<string, Item>>
  selectedItem?: Partial<Item>
  /** The members of an item that an option takes its parts from. */
  mapping: Record<'label' | 'value' | 'key', keyof Item>
  onSelectItem?: (item: Item) => void
  /** In place of the caret. */
  Icon?: ComponentType
  showCaret?: boolean
  /** In place of the selected item's own; a blank shows none. */
  forcedLabel?: string
  disabled?: boolean
  /** Where no text says what is chosen. */
  accessibilityLabel?: string
  /** In a list of tabs nothing else may stand. */
  accessibilityRole?: 'button' | 'tab'
  styles?: {picker?: StyleProp<ViewStyle>; pickerLabel?: StyleProp<TextStyle>}
}

/** A drop-down list with one choice. */
export function BaseSelector<Item extends object>({
  items = {},
  selectedItem,
  mapping,
  onSelectItem,
  Icon: OwnIcon,
  showCaret = true,
  forcedLabel,
  disabled = false,
  accessibilityLabel,
  accessibilityRole = 'button',
  styles: given,
}: BaseSelectorProps<Item>) {
  const [isOpen, setIsOpen] = useState(false)
  const textOf = (item: Partial<Item>, part: keyof typeof mapping) =>
    String(item[mapping[part]] ?? '')

  const options = Object.values(items).map(item => ({
    key: textOf(item, 'key'),
    label: textOf(item, 'label'),
    value: textOf(item, 'value'),
  }))
  const selected = selectedItem ?? {}
  const shown = forcedLabel || textOf(selected, 'label')
  const caret = OwnIcon ? (
    <OwnIcon />
  ) : (
    <Icon name="chevron-down" size={28} color={Palette.selector.icon} />
  )

  return (
    <>
      <Button
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={accessibilityRole}
        aria-expanded={isOpen}
        containerStyle={[styles.row, given?.picker]}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      >
        <Text style={[styles.label, given?.pickerLabel]}>{shown}</Text>
        {showCaret && caret}
      </Button>
      <OptionList
        label={accessibilityLabel ?? shown}
        isOpen={isOpen}
        options={options}
        selectedValue={textOf(selected, 'value')}
        onClose={() => setIsOpen(false)}
        onSelect={value => {
          const item = items[value]
          if (item) onSelectItem?.(item)
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', justifyContent: 'center'},
  label: {
    color: Palette.selector.text,
    flexShrink: 1,
    // In a browser a name that is one long word would push the caret out.
    minWidth: 0,
    fontFamily: res.Fonts.FoundersGroteskSemiBold,
    fontSize: wp(5),
  },
})
