/*
 * Draws the form for a code sent by text message and hands each action to useVerifyCode. The
 * number, the code and the consent are read from the registration state in the store, not kept
 * here. A typed code goes through changeCode into that state and comes back as the value of the
 * cells; the hook reads the same state when it checks a code, so the cells and the check work on
 * the same text. What the hook returns also decides whether the spinner and the checkbox are
 * drawn.
 */
import {CodeInput} from '@dfs/components/CodeInput/CodeInput'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {TitleHeader} from '@dfs/components/Hero/TitleHeader'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {Checkbox} from '@dfs/components/SelectionControls/Checkbox'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Masks} from '@dfs/enums/masks'
import {useAppDispatch, useStoreSelector} from '@dfs/store'
import {
  selectRegistrationMarketingPhoneConsent,
  selectRegistrationPhoneCode,
  selectRegistrationPhoneNumber,
} from '@dfs/store/selectors'
import {setMarketingPhoneConsent} from '@dfs/store/slices/registration'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {applyMask} from '@platform/masks'
import {type Options, useNavigation} from '@platform/navigation'
import {ActivityIndicator, Text} from '@platform/primitives'
import {useEffect} from 'react'
import {View} from 'react-native'
import {type PhoneCodeProps, useVerifyCode} from './useVerifyCode'

const TEXTS = 'onboarding.verifyPhone'

/** Takes the code from the text message; its last digit sends it. */
export function VerifyPhoneCode({
  options,
  ...props
}: PhoneCodeProps & {options?: Options}) {
  const i18nService = useI18nService()
  const dispatch = useAppDispatch()
  const {mergeOptions} = useNavigation()
  // A number or code that isn't set yet becomes an empty string, so that the mask and the cells
  // have text to work on.
  const phoneNumber = useStoreSelector(selectRegistrationPhoneNumber) ?? ''
  const phoneCode = useStoreSelector(selectRegistrationPhoneCode) ?? ''
  const consent = !!useStoreSelector(selectRegistrationMarketingPhoneConsent)
  // The length is taken from the hook, not from the props: a caller may leave it out, and the
  // default of 6 is filled in there. The subtitle and the cells then name the same length that
  // makes changeCode send.
  const {codeLength, isWaiting, asksForConsent, ...code} = useVerifyCode(props)
  // The mask is for reading only. The hook takes the number from the store, without it.
  const shownNumber = applyMask({text: phoneNumber, mask: Masks.PHONE}).masked
  const consentLabel = i18nService.t(`${TEXTS}.marketingConsent`)

  // Options from the caller are laid over those of the screen after it has mounted. The effect
  // depends on the identity of the object, so a caller that builds a new one at each render has it
  // merged after each render.
  useEffect(() => {
    if (options) start(mergeOptions(options))
  }, [options, mergeOptions])

  // The cells stay open while the spinner turns, since the hook takes up another full code once
  // the first is answered. The checkbox has no state of its own: a tap stores the opposite of the
  // consent last rendered, and consent that was not set counts as not given.
  return (
    <FormPage>
      <TitleHeader
        title={i18nService.t(`${TEXTS}.title`)}
        subtitle={i18nService.t(`${TEXTS}.body`, {codeLength})}
      />
      <View style={themedStyles.body}>
        <Text style={themedStyles.line}>
          <Text style={themedStyles.number}>
            {i18nService.t(`${TEXTS}.number`, {phoneNumber: shownNumber})}
          </Text>
          {i18nService.t(`${TEXTS}.spacer`)}
          <Text
            accessibilityRole="link"
            style={themedStyles.link}
            onPress={code.changeNumber}
          >
            {i18nService.t(`${TEXTS}.change`)}
          </Text>
        </Text>
        <Text
          accessibilityRole="link"
          style={[themedStyles.line, themedStyles.link]}
          onPress={code.resend}
        >
          {i18nService.t(`${TEXTS}.reSend`)}
        </Text>
        {asksForConsent && (
          <View style={themedStyles.consent}>
            <Checkbox
              size={scaledWidth(24)}
              isChecked={consent}
              accessibilityLabel={consentLabel}
              onChange={() =>
                dispatch(
                  setMarketingPhoneConsent({marketingPhoneConsent: !consent}),
                )
              }
            />
            <Text style={themedStyles.consentText}>{consentLabel}</Text>
          </View>
        )}
        <View>
          <OnboardingInputHeader text={i18nService.t(`${TEXTS}.code`)} />
          {isWaiting && (
            <ActivityIndicator
              accessibilityLabel="Loading"
              color={COLORS.BRAND_PRIMARY}
              style={themedStyles.waiting}
            />
          )}
        </View>
        <CodeInput
          autoFocus
          accessibilityLabel={i18nService.t(`${TEXTS}.code`)}
          value={phoneCode}
          length={codeLength}
          onChangeText={code.changeCode}
        />
      </View>
    </FormPage>
  )
}

VerifyPhoneCode.screenName = NAVIGATION_SCREENS.ONBOARDING.VERIFY_PHONE_CODE

/**
 * The spinner is positioned absolutely inside the view around the input header, so the cells don't
 * move when it comes and goes.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    body: {width: wp(83), paddingVertical: scaledWidth(24)},
    line: {
      ...Typography.BODY,
      marginBottom: scaledWidth(16),
      textAlign: 'center',
    },
    number: {color: COLORS.BRAND_PRIMARY},
    link: {textDecorationLine: 'underline'},
    consent: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: scaledWidth(8),
      marginBottom: scaledWidth(24),
    },
    /** Above the keyboard, which may hide what is under the cells. */
    waiting: {position: 'absolute', top: 0, right: 0},
    consentText: {...Typography.BODY_MEDIUM, flexShrink: 1, textAlign: 'left'},
  },
})
