/*
 * Draws a code as separate cells while one transparent text field on top takes the taps, typing
 * and pasting. The caller owns the text: each change is stripped of whitespace, cut to `length`
 * and handed to onChangeText, and the cells show it once it comes back as `value`. Focus is the
 * only state kept here, and it marks the current cell.
 */
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {isAndroid, isBrowser} from '@platform/device/os'
import {Text, TextInput} from '@platform/primitives'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'

/**
 * React Native's name for a texted code on Android is `sms-otp`; browsers know the HTML value
 * `one-time-code`, so a browser gets that even where isAndroid is true.
 */
const autoComplete = isAndroid && !isBrowser ? 'sms-otp' : 'one-time-code'

/** A code from a message, one cell for each digit. One unseen field lies over the cells. */
export function CodeInput({
  value,
  onChangeText,
  length,
  autoFocus = false,
  accessibilityLabel,
}: {
  value: string
  onChangeText: (text: string) => void
  length: number
  autoFocus?: boolean
  accessibilityLabel: string
}) {
  const [isFocused, setIsFocused] = useState(false)
  const cells = Array.from({length}, (_, index) => index)
  // The cell that the next digit fills. With length 6, "123" gives 3; a full code would give 6, so
  // it is held at 5, the last cell.
  const current = Math.min(value.length, length - 1)

  return (
    <View style={styles.row}>
      {cells.map(index => {
        // The bar stands in for the field's hidden caret. In a full code the last cell shows its
        // digit, and only the border marks it.
        const isCurrent = isFocused && index === current
        return (
          <View key={index} style={[styles.cell, isCurrent && styles.current]}>
            <Text style={styles.digit}>
              {value[index] ?? (isCurrent ? '|' : '')}
            </Text>
          </View>
        )
      })}
      <TextInput
        accessibilityLabel={accessibilityLabel}
        value={value}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete={autoComplete}
        autoFocus={autoFocus}
        caretHidden
        contextMenuHidden={false}
        selectionColor="transparent"
        underlineColorAndroid="transparent"
        style={styles.field}
        // No longest length: a pasted blank would push the last digit out.
        onChangeText={text =>
          onChangeText(text.replace(/\s/g, '').slice(0, length))
        }
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </View>
  )
}

/**
 * `field` fills the row and is rendered after the cells, so a tap on any cell focuses it. Its text
 * and background must stay transparent, or the value would show twice.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', width: '100%'},
  cell: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: scaledWidth(45),
    height: scaledWidth(42),
    borderWidth: scaledWidth(2),
    borderRadius: scaledWidth(5),
    borderColor: COLORS.BASE_BORDER,
    backgroundColor: COLORS.BASE_SURFACE,
  },
  current: {borderColor: COLORS.PRIMARY_CTA},
  digit: {...Typography.INPUT, fontSize: scaledWidth(20)},
  field: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
    // The current cell shows where the focus is.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
