/*
 * Draws a field with the chosen state and, while open, a scrolling list of states above it. The
 * parent owns both the value and the open flag; this component only asks for changes through the
 * callbacks. Besides a choice, a second press on the field, the way back and a rising keyboard all
 * ask to close the list.
 */
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {US_STATES} from '@dfs/constants/states'
import {Products} from '@dfs/enums/products'
import {AngleUp} from '@dfs/icons/AngleUp'
import {AngleDown} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {keyboard} from '@platform/keyboard'
import {onKeyboardToggle} from '@platform/keyboard/onKeyboardToggle'
import {useWayBack} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {useEffect} from 'react'
import {Pressable, View} from 'react-native'
import {
  FIELD_HEIGHT,
  styles as formStyles,
  LIST_HEIGHT,
  STATE_WIDTH,
} from './styles'

/**
 * A list that opens above its field, where the keyboard isn't. What it stands in must
 * make `roomForList` too: Android scrolls nothing outside the bounds of its parents.
 */
export function StatePicker({
  label,
  value,
  onChange,
  isOpen,
  setIsOpen,
}: {
  label: string
  /**
   * When empty, the field shows two dashes instead.
   */
  value: string
  onChange: (state: string) => void
  isOpen: boolean
  setIsOpen: (isOpen: boolean) => void
}) {
  const Angle = isOpen ? AngleUp : AngleDown

  // Whoever goes on with another field has left this one.
  useEffect(() => {
    // A closed list needs no listener. What `onKeyboardToggle` returns becomes the effect's
    // cleanup, run when the list closes or the picker goes away.
    if (!isOpen) return
    // Only a rising keyboard counts. The field's own press sends the keyboard down, and that must
    // not close the list it has just opened.
    return onKeyboardToggle(isUp => isUp && setIsOpen(false))
  }, [isOpen, setIsOpen])

  // A handler is given only while the list is open, so a closed picker doesn't act on the way
  // back.
  useWayBack(isOpen ? () => setIsOpen(false) : undefined)

  return (
    <View style={[styles.picker, isOpen && formStyles.roomForList]}>
      <OnboardingInputHeader text={label} />
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={styles.list}
        >
          {US_STATES.map(state => (
            <Pressable
              key={state}
              role="option"
              aria-selected={state === value}
              style={[styles.option, state === value && styles.chosen]}
              onPress={() => {
                // The list is closed before the choice is reported. Pressing the state already
                // chosen reports it again.
                setIsOpen(false)
                onChange(state)
              }}
            >
              <Text style={styles.text}>{state}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
      <Pressable
        accessibilityRole="combobox"
        accessibilityLabel={label}
        accessibilityValue={{text: value}}
        aria-expanded={isOpen}
        style={styles.field}
        onPress={() => {
          // The list takes over from the keyboard, so a field being typed in has to give it up
          // first.
          keyboard.dismiss()
          setIsOpen(!isOpen)
        }}
      >
        <Text style={styles.text}>{value || '--'}</Text>
        <Angle width={scaledWidth(18)} color={COLORS.PRIMARY_TEXT} />
      </Pressable>
    </View>
  )
}

/**
 * The list is positioned absolutely, so opening it doesn't push the field down. Its `bottom` is
 * measured from the picker's lower edge, where the field stands: were the field 50 high, the list
 * would end at 54, leaving a gap of 4. The product's own entry names only the field's corners and
 * border colour.
 */
const {styles} = combineStyles({
  defaultStyles: {
    picker: {width: STATE_WIDTH},
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: FIELD_HEIGHT,
      paddingHorizontal: scaledWidth(12),
      borderWidth: scaledWidth(2),
      borderRadius: 5,
      borderColor: COLORS.BASE_CONTAINER_BACKGROUND,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    list: {
      position: 'absolute',
      right: 0,
      bottom: FIELD_HEIGHT + 4,
      left: 0,
      height: LIST_HEIGHT,
      borderWidth: 1,
      borderRadius: 5,
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.WHITE,
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.18)',
    },
    option: {
      justifyContent: 'center',
      height: scaledWidth(40),
      paddingHorizontal: scaledWidth(14),
    },
    chosen: {backgroundColor: COLORS.BASE_SURFACE},
    text: Typography.INPUT,
  },
  appStyles: {
    [Products.ostrel]: {
      field: {
        borderRadius: scaledWidth(8),
        borderColor: COLORS.BASE_BORDER,
      },
    },
  },
})
