/*
 * Renders a form for a player's name, address and birth date, and at times an email address and
 * four digits of a social security number. Texts and validity live in useVerifyIdentity; the
 * component adds the movement between fields. A keystroke goes through change to that hook, and a
 * digits-only field that has become whole and right moves the cursor to its successor in NEXT. Two
 * refs, inputs and ledTo, carry that movement without causing a render. Between city and birth
 * month the path leaves the text fields, as the state is picked from a list. Button and return key
 * share one submit, which does nothing while the form is invalid.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {TitleHeader} from '@dfs/components/Hero/TitleHeader'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useI18nService} from '@dfs/useCases/useService'
import {isBrowser} from '@platform/device/os'
import {keyboard} from '@platform/keyboard'
import {keyboardManager} from '@platform/keyboard/keyboardManager'
import type {ScreenProps} from '@platform/navigation'
import {Text, type TextInputElement} from '@platform/primitives'
import {type ComponentProps, useEffect, useRef, useState} from 'react'
import {View} from 'react-native'
import {type IdentityForm, isFieldWrong} from './identityRules'
import {StatePicker} from './StatePicker'
import {styles} from './styles'
import {useVerifyIdentity, type VerifyIdentityProps} from './useVerifyIdentity'

const TEXTS = 'onboarding.identityVerification'

type Field = keyof IdentityForm
type InputProps = ComponentProps<typeof OnboardingInput>

/** Browsers have a name of their own for a town, which React Native's types lack. */
const TOWN = (
  isBrowser ? 'address-level2' : 'postal-address-locality'
) as InputProps['autoComplete']

/**
 * The keyboard type is only a hint: other characters can still arrive by paste or from a hardware
 * keyboard, so changeDigits strips them as well.
 */
const digits = (length: number): InputProps => ({
  keyboardType: 'number-pad',
  maxLength: length,
})

/** Once its text is whole, a field hands on to the next one, if that is shown. */
const NEXT: Partial<Record<Field, Field>> = {
  email: 'firstName',
  firstName: 'lastName',
  lastName: 'address',
  address: 'zip',
  zip: 'city',
  dobMonth: 'dobDay',
  dobDay: 'dobYear',
  dobYear: 'ssnLast4',
}

/** Asks who the player is, before the first money moves. */
export function VerifyIdentity(props: VerifyIdentityProps & ScreenProps) {
  const i18nService = useI18nService()
  const {form, completeDate, submit, ...identity} = useVerifyIdentity(props)
  // Filled by the inputRef callbacks. A field that isn't shown has no entry, or null after it was
  // removed, and focus passes over it.
  const inputs = useRef<Partial<Record<Field, TextInputElement | null>>>({})
  /** Where the form has led by itself, until the player does something there. */
  const ledTo = useRef<Field>(undefined)
  const [isChoosingState, setIsChoosingState] = useState(false)

  // Runs once, when the form mounts. The arrow has no braces, so a function returned by setEnabled
  // would become the effect's cleanup.
  useEffect(() => keyboardManager.setEnabled(true), [])

  const focus = (field?: Field) => field && inputs.current[field]?.focus()
  // Unlike focus alone, which serves moves the player asks for with the return key, this remembers
  // the target so that onKeyPress can recognise a late Tab or Enter.
  const leadTo = (field?: Field) => {
    ledTo.current = field
    focus(field)
  }
  // Text can change without a key press, by paste or autofill for instance, so ledTo is cleared
  // here as well as in onKeyPress.
  const change = (field: Field, text: string) => {
    ledTo.current = undefined
    identity.change(field, text)
  }
  const textOf = (name: string) => i18nService.t(`${TEXTS}.${name}`)

  // The return key on the year goes to the four digits if they are shown; otherwise the date is
  // the last entry and the form is submitted.
  const afterYear = () => (identity.takesSsn ? focus('ssnLast4') : submit())

  /** A field that takes digits only, and leads on by itself when they are right. */
  const changeDigits =
    (
      field: 'zip' | 'dobMonth' | 'dobDay' | 'dobYear' | 'ssnLast4',
      length: number,
    ) =>
    (text: string) => {
      const typed = text.replace(/\D/g, '')
      change(field, typed)
      // form still holds the text from before this keystroke, so the check gets a copy with the
      // new one. For zip, '1522' is too short to lead on; '15222' has all five digits and moves to
      // city if validateZip accepts it.
      const isWhole =
        typed.length === length &&
        !isFieldWrong({...form, [field]: typed}, field)
      // Has to follow change, which clears ledTo. ssnLast4 has no successor, so nothing gets the
      // focus after it.
      if (isWhole) leadTo(NEXT[field])
    }

  // more is spread last, so a caller's onChangeText or onSubmitEditing replaces the default
  // instead of running beside it.
  const input = (field: Field, label: string, more?: InputProps) => (
    <OnboardingInput
      inputRef={element => {
        inputs.current[field] = element
      }}
      accessibilityLabel={label}
      value={form[field]}
      returnKeyType="next"
      onChangeText={text => change(field, text)}
      onSubmitEditing={() => focus(NEXT[field])}
      onKeyPress={event => {
        // After the fifth ZIP digit the cursor is already in city. A Tab pressed out of habit
        // arrives there, and without preventDefault it would move on once more and skip city.
        // Clearing ledTo afterwards lets the next Tab work as usual.
        const isMeantForLast = ['Tab', 'Enter'].includes(event.nativeEvent.key)
        if (isMeantForLast && ledTo.current === field) event.preventDefault()
        ledTo.current = undefined
      }}
      {...more}
    />
  )

  const labelled = (field: Field, name: string, more?: InputProps) => (
    <View style={styles.field}>
      <OnboardingInputHeader text={textOf(name)} />
      {input(field, textOf(name), more)}
    </View>
  )

  // The translated text has to keep ' / ' between its parts: 'A / B / C' labels month, day and
  // year in that order. A missing part falls back to datePart's empty label.
  const [month, day, year] = textOf('birthdayFormat').split(' / ')
  // Each part is checked by itself, so a day that the month lacks isn't marked here; it only keeps
  // the whole form invalid.
  const datePart = (
    field: 'dobMonth' | 'dobDay' | 'dobYear',
    label = '',
    length = 2,
    more?: InputProps,
  ) =>
    input(field, label, {
      ...digits(length),
      error: isFieldWrong(form, field),
      style: styles.datePart,
      onChangeText: changeDigits(field, length),
      ...more,
    })

  return (
    <FormPage>
      <TitleHeader
        disableKeyboardAnimation
        title={textOf('header')}
        subtitle={textOf('headerDetails')}
      />
      <View style={styles.form}>
        {!identity.hasEmail &&
          labelled('email', 'email', {
            keyboardType: 'email-address',
            textContentType: 'emailAddress',
            autoComplete: 'email',
            error: identity.isEmailRejected || isFieldWrong(form, 'email'),
          })}
        {labelled('firstName', 'firstName', {
          autoComplete: 'given-name',
          textContentType: 'givenName',
          autoCapitalize: 'words',
        })}
        {labelled('lastName', 'lastName', {
          autoComplete: 'family-name',
          textContentType: 'familyName',
          autoCapitalize: 'words',
        })}
        {labelled('address', 'streetAddress', {
          autoComplete: 'address-line1',
          textContentType: 'streetAddressLine1',
          autoCapitalize: 'words',
        })}
        {labelled('zip', 'zip', {
          ...digits(5),
          autoComplete: 'postal-code',
          textContentType: 'postalCode',
          error: isFieldWrong(form, 'zip'),
          onChangeText: changeDigits('zip', 5),
        })}
        <View style={[styles.row, isChoosingState && styles.roomForList]}>
          <View>
            <OnboardingInputHeader text={textOf('city')} />
            {input('city', textOf('city'), {
              autoComplete: TOWN,
              textContentType: 'addressCity',
              autoCapitalize: 'words',
              style: styles.city,
              // Replaces the default, as NEXT has nothing for city: the state is no text field, so
              // its list opens in place of a focus move.
              onSubmitEditing: () => {
                keyboard.dismiss()
                setIsChoosingState(true)
              },
            })}
          </View>
          <StatePicker
            label={textOf('state')}
            value={form.state}
            isOpen={isChoosingState}
            setIsOpen={setIsChoosingState}
            onChange={state => {
              change('state', state)
              leadTo('dobMonth')
            }}
          />
        </View>
        <View style={styles.field}>
          <View style={styles.labels}>
            <OnboardingInputHeader text={textOf('birthday')} />
            <OnboardingInputHeader text={textOf('birthdayFormat')} />
          </View>
          <View style={styles.date}>
            {datePart('dobMonth', month, 2, {
              // A single 5 is too short to lead on by itself; leaving the field turns it into
              // '05'.
              onBlur: () => completeDate('dobMonth'),
            })}
            <Text style={styles.slash}>/</Text>
            {datePart('dobDay', day, 2, {
              onBlur: () => completeDate('dobDay'),
            })}
            <Text style={styles.slash}>/</Text>
            {datePart('dobYear', year, 4, {onSubmitEditing: afterYear})}
          </View>
        </View>
        {identity.takesSsn &&
          labelled('ssnLast4', 'ssn', {
            ...digits(4),
            error: isFieldWrong(form, 'ssnLast4'),
            highlight: !form.ssnLast4,
            onChangeText: changeDigits('ssnLast4', 4),
            onSubmitEditing: submit,
          })}
        <PrimaryButton
          text={{
            i18nKey: identity.isBusy
              ? `${TEXTS}.verificationProcessing`
              : `${TEXTS}.continue`,
          }}
          disabled={!identity.isValid || identity.isBusy}
          visualDisable={!identity.isValid}
          style={styles.button}
          onPress={submit}
        />
      </View>
    </FormPage>
  )
}

VerifyIdentity.screenName = NAVIGATION_SCREENS.VERIFY_IDENTITY.HOME
