/*
 * Lets the user type a whole number and passes on only texts that `readExactStat` accepts. The
 * answer itself belongs to the parent and comes back as `currentValue`; the field keeps just a
 * draft, a message and whether it is focused.
 */
import {useI18nService} from '@dfs/useCases/useService'
import {keyboard} from '@platform/keyboard'
import {Text, TextInput} from '@platform/primitives'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {readExactStat} from './exactStat'
import {styles} from './styles'

/** A field for a whole number. It always shows the answer that counts once it is left. */
export function MultiSportExactStat({
  label,
  minValue = 0,
  maxValue = 999,
  currentValue = '',
  onSubmitEditing,
  onBlur,
}: {
  /** What is asked, for those who can't see it. */
  label: string
  /**
   * Below zero, another keyboard is chosen so that a minus sign can be typed.
   */
  minValue?: number
  maxValue?: number
  currentValue?: string
  /** Each change that counts; an empty text takes the answer back. */
  onSubmitEditing: (value: string) => void
  onBlur: () => void
}) {
  const i18nService = useI18nService()
  const [message, setMessage] = useState('')
  const [isFocused, setIsFocused] = useState(false)
  // Text that isn't an answer yet. While set, it hides `currentValue`.
  const [draft, setDraft] = useState<string>()
  // Focus counts as over when the keyboard hides, which lets the placeholder return to an empty
  // field.
  useEffect(() => keyboard.on('didHide', () => setIsFocused(false)), [])

  const change = (text: string) => {
    const typed = readExactStat(text, {min: minValue, max: maxValue})
    switch (typed.kind) {
      case 'empty':
        setDraft(undefined)
        onSubmitEditing('')
        return
      case 'value':
        setDraft(undefined)
        // A change event that merely repeats the current answer leaves the message standing.
        if (typed.text !== currentValue) setMessage('')
        onSubmitEditing(typed.text)
        return
      case 'unfinished':
        setDraft(typed.text)
        return
      case 'notANumber':
        // Neither draft nor answer changes here or for a number out of range, so the field keeps
        // its last accepted text.
        setMessage(i18nService.t('multiSport.notANumber'))
        return
      case 'outOfRange':
        setMessage(i18nService.t('multiSport.maxValue', {max: maxValue}))
    }
  }

  // `??` and not `||`: an empty draft would still count as a draft.
  const shown = draft ?? currentValue
  return (
    <View style={styles.exactStat}>
      <View style={styles.exactBox}>
        {!shown && !isFocused && (
          <Text aria-hidden style={styles.placeholder}>
            {i18nService.t('multiSport.tapToEnter')}
          </Text>
        )}
        <TextInput
          accessibilityLabel={label}
          keyboardType={minValue < 0 ? 'numbers-and-punctuation' : 'numeric'}
          returnKeyType="done"
          style={styles.exactInput}
          value={shown}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            // Dropping the draft brings back the answer that counts, before the parent hears of
            // the blur.
            setDraft(undefined)
            onBlur()
          }}
        />
      </View>
      {!!message && <Text style={styles.message}>{message}</Text>}
    </View>
  )
}
