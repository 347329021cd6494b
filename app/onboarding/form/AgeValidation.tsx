/*
 * Asks for a date of birth through three pickers and goes on to social sign-up only when
 * ageProblem finds nothing wrong with it. The chosen parts sit in local state as texts. On submit
 * they go to ageProblem together with the current time, and the answer is either a problem, shown
 * as a notice, or undefined, which logs the event and navigates. A new choice takes the old notice
 * away, and the date is judged again at the next press.
 */
import {res} from '@app/constants/res'
import {Palette} from '@app/theme/Palette'
import {PeltoText} from '@app/ui/PeltoText'
import {eventLogger} from '@platform/eventLogger'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {Notice} from '@platform/notice/Notice'
import {Picker} from '@platform/picker'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import range from 'lodash/range'
import {useState} from 'react'
import {View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {FormContainer} from '../kit/FormContainer'
import {W} from '../kit/measures'
import {OnboardingButton} from '../kit/OnboardingButton'
import type {OnboardingScreen} from '../routes'
import {type AgeProblem, ageProblem, type DateOfBirth} from './ageCheck'

const {customAppEvents, Navigation: routes} = res

const TEXTS = 'onboarding.ageValidation'

const messages: Record<AgeProblem, TextKey> = {
  incomplete: `${TEXTS}.errorAllfield`,
  noSuchDate: `${TEXTS}.errorInvalidDate`,
  tooYoung: `${TEXTS}.failMessage`,
}

/**
 * DateOfBirth holds texts, so the value is a text as well: 7 becomes {label: '7', value: '7'}.
 */
const numbered = (numbers: number[]) =>
  numbers.map(number => ({label: String(number), value: String(number)}))

/**
 * Each `part` is a key of DateOfBirth and also the last piece of a translation key, so the three
 * names must fit both. The widths are flex shares of 3.45 in all, which gives the month about 39 %
 * of the row after the gaps.
 */
function pickers(thisYear: number) {
  // With undefined as the locale, the names follow the default locale of the runtime, not the
  // language set in i18n.
  const monthName = new Intl.DateTimeFormat(undefined, {month: 'long'})
  // Date counts months from 0 and the options from 1: January is month 0 here and '1' as a value.
  // ageProblem takes the one off again, so the two must change together.
  const months = range(12).map(month => ({
    label: monthName.format(new Date(2000, month, 1)),
    value: String(month + 1),
  }))
  // The days run to 31 in every month, and ageProblem refuses a choice such as 31 April. The years
  // count down and leave out the end: 2026 gives 2026 to 1927. `as const` keeps each part a
  // literal type, so that born[part] type-checks.
  return [
    {part: 'month', options: months, width: 1.35},
    {part: 'day', options: numbered(range(1, 32)), width: 1},
    {
      part: 'year',
      options: numbered(range(thisYear, thisYear - 100)),
      width: 1.1,
    },
  ] as const
}

/** Only grown-ups come further. The date is kept nowhere. */
export function AgeValidation({
  navigation,
}: OnboardingScreen<'OnboardingAgeValidation'>) {
  const i18n = useI18n()
  // An empty text is also the value of the "select" option, so each picker starts on that one.
  const [born, setBorn] = useState<DateOfBirth>({month: '', day: '', year: ''})
  const [problem, setProblem] = useState<AgeProblem>()

  const submit = () => {
    // The clock is read at the press, so a screen left open past midnight still judges by the
    // right day.
    const found = ageProblem(born, new Date())
    if (found) {
      setProblem(found)
      return
    }
    eventLogger.event(customAppEvents.onboardingSignupSelect)
    navigation.navigate(routes.OnboardingSocialSignUp)
  }

  return (
    <FormContainer>
      <View style={styles.page}>
        <PeltoText i18nKey={`${TEXTS}.title`} style={styles.title} />
        <View style={styles.row}>
          {pickers(new Date().getFullYear()).map(({part, options, width}) => (
            <View key={part} style={{flex: width}}>
              <PeltoText i18nKey={`${TEXTS}.${part}`} style={styles.label} />
              <Picker
                label={i18n.t(`${TEXTS}.${part}`)}
                options={[
                  {label: i18n.t('words.select'), value: ''},
                  ...options,
                ]}
                value={born[part]}
                onChange={value => {
                  // Only the changed part is replaced; the other two are copied over.
                  setBorn({...born, [part]: value})
                  // The notice spoke of the previous date and may no longer hold for this one.
                  setProblem(undefined)
                }}
                style={styles.picker}
              />
            </View>
          ))}
        </View>
        <View style={styles.message}>
          {problem && (
            <Notice>
              <PeltoText
                i18nKey={messages[problem]}
                style={commonStyles.validationTextBlock}
              />
            </Notice>
          )}
        </View>
        <OnboardingButton
          styleMode="light"
          text={i18n.t(`${TEXTS}.continueButton`)}
          containerStyle={commonStyles.buttonSize}
          onPress={submit}
        />
      </View>
    </FormContainer>
  )
}

/**
 * The second argument overrides single values on narrow screens. The message area is 64 high even
 * when empty, so a notice that fits in it doesn't move the button.
 */
const styles = MediaQueryStyleSheet.create(
  {
    page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
    title: {
      ...commonStyles.fieldTitle,
      fontSize: 0.055 * W,
      marginBottom: 28,
    },
    row: {flexDirection: 'row', gap: 10, width: 0.86 * W},
    label: {...commonStyles.fieldSubText, marginBottom: 6},
    picker: {
      height: 46,
      paddingHorizontal: 8,
      borderWidth: 0,
      borderRadius: 12,
      fontFamily: res.Fonts.FoundersGroteskMedium,
      fontSize: 16,
      color: Palette.onboarding.darkText,
      backgroundColor: Palette.onboarding.textInput.backgroundColor,
    },
    message: {justifyContent: 'center', minHeight: 64},
  },
  {
    // "September" needs the room.
    '@media (max-device-width: 374)': {
      row: {gap: 6, width: 0.94 * W},
      picker: {paddingHorizontal: 4, fontSize: 14},
    },
  },
)
