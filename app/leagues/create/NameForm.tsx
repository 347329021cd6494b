/*
 * Holds the text of a single name field and gives it to the caller on submit. The form judges
 * nothing itself: an empty or odd name is passed on too, and the caller answers it. The button
 * submits in each case, the keyboard's key only where the caller asks for it.
 */
import {Colors} from '@app/theme/Colors'
import {panel, space, text} from '@app/theme/look'
import {Palette} from '@app/theme/Palette'
import {GolfButton} from '@app/ui/GolfButton'
import {PeltoText} from '@app/ui/PeltoText'
import {ScrollView, TextInput} from '@platform/primitives'
import {useState} from 'react'
import {StyleSheet} from 'react-native'

const colors = Palette.leagues.enterName

type NameFormProps = {
  header: string
  continueButton: string
  initialName?: string
  /** Disappears while the field has the focus. */
  placeholder?: string
  isBusy?: boolean
  /**
   * Off unless given: the keyboard's key then leaves the name unsent, and the button has to be
   * pressed.
   */
  submitsByKeyboard?: boolean
  onSubmit: (name: string) => void
}

/** Asks for one name, of a league or of a team. */
export function NameForm({
  header,
  continueButton,
  initialName = '',
  placeholder,
  isBusy,
  submitsByKeyboard = false,
  onSubmit,
}: NameFormProps) {
  // The initial name counts at the first render only; a later change of that prop doesn't touch
  // what is in the field.
  const [name, setName] = useState(initialName)
  const [isFocused, setIsFocused] = useState(false)
  return (
    <ScrollView
      contentContainerStyle={styles.column}
      keyboardShouldPersistTaps="handled"
      style={panel.page}
    >
      <PeltoText style={[text.title, styles.header]}>{header}</PeltoText>
      <TextInput
        accessibilityLabel={header}
        autoCorrect={false}
        placeholder={isFocused ? undefined : placeholder}
        placeholderTextColor={Colors.tabGrey}
        returnKeyType="next"
        style={styles.input}
        value={name}
        onBlur={() => setIsFocused(false)}
        onChangeText={setName}
        onFocus={() => setIsFocused(true)}
        onSubmitEditing={() => submitsByKeyboard && onSubmit(name)}
      />
      <GolfButton
        isBusy={isBusy}
        label={continueButton}
        style={styles.button}
        onPress={() => onSubmit(name)}
      />
    </ScrollView>
  )
}

/**
 * In the input the keys after the spread win over the heading's, so the undefined lineHeight takes
 * out one that the heading text may bring along.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: space.edge,
    padding: space.edge,
    paddingTop: space.edge * 2,
  },
  header: {textAlign: 'center'},
  input: {
    ...text.heading,
    alignSelf: 'stretch',
    backgroundColor: colors.backgroundColor,
    borderColor: colors.borderColor,
    borderRadius: 10,
    borderWidth: 1,
    color: colors.color,
    height: 56,
    lineHeight: undefined,
    paddingHorizontal: 16,
    textAlign: 'center',
  },
  button: {minWidth: 220},
})
