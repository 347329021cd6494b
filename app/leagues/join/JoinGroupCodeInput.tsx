/*
 * Draws a box for each digit of a join code and reports the code once it is complete. Changed text
 * goes through type and a Backspace through pressKey; both work out the next slots with the
 * helpers of codeSlots and store them with change. The handlers read the slots from a ref, which
 * is up to date at once, while the boxes are drawn from the state.
 */
import {res} from '@app/constants/res'
import {Colors} from '@app/theme/Colors'
import {space, text} from '@app/theme/look'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {keyboard} from '@platform/keyboard'
import {TextInput, type TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupState} from '@services/popup/PopupProvider'
import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  afterBackspace,
  CODE_LENGTH,
  isComplete,
  NO_DIGITS,
  newDigit,
  pastedCode,
  type Slots,
  withDigit,
} from './codeSlots'

/** Six boxes with a digit each. */
export function JoinGroupCodeInput({
  onCodeFilled,
}: {
  /**
   * Called again when a digit is replaced in a full code, so the caller may get several codes in a
   * row.
   */
  onCodeFilled: (code: string) => void
}) {
  const i18n = useI18n()
  const {visible: isCovered} = usePopupState()
  const [slots, setSlots] = useState(NO_DIGITS)
  const [focused, setFocused] = useState(0)
  // Held by place, so that the handlers can move the focus; an entry is null while its box isn't
  // mounted.
  const boxes = useRef<(TextInputElement | null)[]>([])
  // Digits may come faster than the boxes are drawn.
  const newest = useRef(slots)

  // The slots must be changed through here: setting the state alone would leave the ref behind,
  // and the next digit would build on old slots.
  const change = (next: Slots) => {
    newest.current = next
    setSlots(next)
  }
  const type = (place: number, typed: string) => {
    const held = newest.current[place]
    // A filled box reports its old digit along with the new one, so the held digit is needed to
    // tell them apart: "17" over "1" means 7.
    const digit = newDigit(typed, held)
    // A pasted code comes first, as it replaces all the slots at once. Otherwise the single digit
    // goes into this place.
    const next =
      pastedCode(typed, held) ??
      (digit && withDigit(newest.current, place, digit))
    // A letter or an emptied box gives no digit and leaves the slots alone; deleting is up to
    // pressKey.
    if (!next) return
    change(next)
    boxes.current[place + 1]?.focus()
    // Asks the slots and not the place, so filling a gap in the middle completes the code as well.
    if (!isComplete(newest.current)) return
    keyboard.dismiss()
    onCodeFilled(newest.current.join(''))
  }
  const pressKey = (place: number, key: string) => {
    // Digits also arrive as changed text, so taking them here would count them twice.
    if (key !== 'Backspace') return
    const after = afterBackspace(newest.current, place)
    change(after.slots)
    // With 1, 2, a gap, 4, 5, 6, a Backspace at place 2 keeps the digits and moves the focus to
    // place 1.
    if (after.focus !== place) boxes.current[after.focus]?.focus()
  }

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {slots.map((digit, place) => (
          <TextInput
            // biome-ignore lint/suspicious/noArrayIndexKey: the boxes keep their places
            key={place}
            ref={box => {
              boxes.current[place] = box
            }}
            accessibilityLabel={i18n.t('lobby.home.joinLeague.digit', {
              place: place + 1,
            })}
            // The keyboard would lie over the popup that tells of a refusal.
            autoFocus={place === 0 && !isCovered}
            blurOnSubmit={false}
            keyboardType="number-pad"
            style={[styles.box, focused === place && styles.focused]}
            value={digit}
            onChangeText={typed => type(place, typed)}
            onFocus={() => setFocused(place)}
            onKeyPress={({nativeEvent}) => pressKey(place, nativeEvent.key)}
            onSubmitEditing={() =>
              place === CODE_LENGTH - 1 && onCodeFilled(newest.current.join(''))
            }
          />
        ))}
      </View>
      <Button
        containerStyle={styles.clear}
        onPress={() => change(NO_DIGITS)}
        // Else a browser would take the focus out of its box.
        {...{onMouseDown: (event: Event) => event.preventDefault()}}
      >
        <PeltoText
          i18nKey="lobby.home.joinLeague.clearInput"
          style={styles.clearText}
        />
      </Button>
    </View>
  )
}

/**
 * Six boxes of 44 with five gaps of 8 take 304 in width, which narrow screens must still hold. The
 * outline of 0 hides a browser's own focus ring, as the border colour shows the focus.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: space.line},
  row: {flexDirection: 'row', gap: 8},
  box: {
    backgroundColor: Colors.white,
    borderColor: Colors.borderGray,
    borderRadius: 10,
    borderWidth: 2,
    color: Colors.darkBlue,
    fontFamily: res.Fonts.FoundersGroteskMedium,
    fontSize: 26,
    height: 58,
    outlineStyle: 'solid',
    outlineWidth: 0,
    padding: 0,
    textAlign: 'center',
    width: 44,
  },
  focused: {borderColor: Colors.peltoPink},
  clear: {justifyContent: 'center', minHeight: 44, paddingHorizontal: 16},
  clearText: {...text.body, textDecorationLine: 'underline'},
})
