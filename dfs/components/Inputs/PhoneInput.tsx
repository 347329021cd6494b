/*
 * Turns each edit of a phone field into two texts: the masked one to show and the bare digits to
 * report. A leading country code is cut first, then the mask is applied, then local state and the
 * caller are told. If the caller passes a value, that is shown instead of the local state.
 */
import {Masks} from '@dfs/enums/masks'
import {COLORS} from '@dfs/styles/colors'
import {applyMask} from '@platform/masks'
import {TextInput} from '@platform/primitives'
import {useState} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import type {FieldProps} from './OnboardingInput'
import {themedStyles} from './styles'

const masked = (text: string) => applyMask({text, mask: Masks.PHONE})

/** Phones and browsers fill a number in with the code of its country, "+1 412 555 0177". */
function withoutCountry(text: string): string {
  // Eleven digits with a leading 1 lose it: 14125550177 becomes 4125550177. Any other text goes on
  // unchanged, so a number of ten digits that starts with 1 keeps it.
  const digits = text.replace(/\D/g, '')
  return digits.length === 11 && digits.startsWith('1') ? digits.slice(1) : text
}

/** Shows a phone number in its usual form, and reports its digits alone. */
export function PhoneInput({
  value,
  onChangeText,
  error = false,
  autoCapitalize = 'none',
  autoCorrect = false,
  autoComplete = 'tel',
  inputRef,
  style,
  containerStyle,
  ...props
}: FieldProps & {
  /** Digits. Without it the field keeps its own text. */
  value?: string
  containerStyle?: StyleProp<ViewStyle>
}) {
  // Updated on each edit, but shown only while value is undefined; an empty string counts as a
  // value.
  const [typed, setTyped] = useState('')
  return (
    <View style={[themedStyles.phoneContainer, containerStyle]}>
      <TextInput
        {...props}
        ref={inputRef}
        value={value === undefined ? typed : masked(value).masked}
        onChangeText={text => {
          // The country code must go before the mask, which stops after ten digits and would
          // otherwise keep the 1 and lose the last digit.
          const {masked: shown, bare} = masked(withoutCountry(text))
          setTyped(shown)
          onChangeText?.(bare)
        }}
        autoCapitalize={autoCapitalize}
        autoCorrect={autoCorrect}
        autoComplete={autoComplete}
        textContentType="telephoneNumber"
        keyboardType="phone-pad"
        dataDetectorTypes="phoneNumber"
        selectionColor={COLORS.PRIMARY_TEXT}
        cursorColor={COLORS.PRIMARY_TEXT}
        style={[
          themedStyles.field,
          style,
          error && {borderColor: COLORS.ERROR},
        ]}
      />
    </View>
  )
}
