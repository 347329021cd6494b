/*
 * Shows the choices of a selector in a dimmed modal, as a scrolling column of radio buttons. The
 * caller owns both the open state and the selected value; a press reports back through `onClose`
 * and `onSelect`, and nothing is remembered here.
 */
import {res} from '@app/constants/res'
import {wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {ScrollView, Text} from '@platform/primitives'
import {StyleSheet} from 'react-native'
import {Button} from './Button'
import {DimmedModal} from './DimmedModal'
import {Icon} from './Icon'

type OptionListProps = {
  label: string
  isOpen: boolean
  /**
   * `key` tells the rows apart for React and must be unique, while `value` is what is compared and
   * reported. Two options with the same value would both be checked.
   */
  options: {key: string; label: string; value: string}[]
  /**
   * Compared exactly with each value. If none matches, the list opens without a check mark.
   */
  selectedValue: string
  onSelect: (value: string) => void
  onClose: () => void
}

/** The opened list of a selector. */
export function OptionList({
  label: name,
  isOpen,
  options,
  selectedValue,
  onSelect,
  onClose,
}: OptionListProps) {
  return (
    <DimmedModal label={name} visible={isOpen} onClose={onClose}>
      <ScrollView style={styles.list}>
        {options.map(({key, label, value}) => (
          <Button
            key={key}
            accessibilityRole="radio"
            aria-checked={value === selectedValue}
            containerStyle={styles.option}
            onPress={() => {
              // Closing comes first, so what `onSelect` sets has the last word where both touch
              // the same state. Pressing the option that is already selected also runs both.
              onClose()
              onSelect(value)
            }}
          >
            <Text style={styles.label}>{label}</Text>
            {value === selectedValue && (
              <Icon name="check" color={Colors.neonPink} />
            )}
          </Button>
        ))}
      </ScrollView>
    </DimmedModal>
  )
}

/**
 * Without growth a short list is only as high as its rows; a long one stops at 60% and scrolls.
 */
const styles = StyleSheet.create({
  list: {
    backgroundColor: Colors.white,
    borderRadius: 15,
    flexGrow: 0,
    maxHeight: '60%',
    width: wp(80),
  },
  option: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  label: {
    color: Colors.darkBlue,
    flexShrink: 1,
    // In a browser a name that is one long word would be cut off.
    minWidth: 0,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: wp(4.5),
  },
})
