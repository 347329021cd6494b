/*
 * Asks for a username and, unless the player's campaign hides it, a promotion code. useUsername
 * holds the values and does the checking, storing and signing up; the page lays out the fields and
 * decides where the keyboard's return key leads. The same submit serves the button and the last
 * field, so both go through the same checks.
 */
import {UsernameHelp} from '@dfs/account/UsernameHelp'
import {SubmitButton} from '@dfs/components/Buttons/SubmitButton'
import {FormPage} from '@dfs/components/FormPage/FormPage'
import {TitleHeader} from '@dfs/components/Hero/TitleHeader'
import {OnboardingInput} from '@dfs/components/Inputs/OnboardingInput'
import {OnboardingInputHeader} from '@dfs/components/Inputs/OnboardingInputHeader'
import {Checkbox} from '@dfs/components/SelectionControls/Checkbox'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {Text, type TextInputElement} from '@platform/primitives'
import {type Ref, useRef} from 'react'
import {View} from 'react-native'
import {themedStyles} from '../styles'
import {useUsername} from './useUsername'

const TEXTS = 'onboarding.signUp.username'

/** The last step of a sign-up, or the last but one after a phone code. */
export function Username() {
  const i18nService = useI18nService()
  // Called once here and spread into the parts below. A second call in PromoCode would have a
  // state of its own, and its code would never reach this form's submit.
  const form = useUsername()
  // Stays null while the promotion code field is not rendered, for instance for a hidden campaign.
  const promoCodeInput = useRef<TextInputElement>(null)
  const label = i18nService.t(`${TEXTS}.placeholder`)

  // For a phone registration the button says "continue", because submit then opens the e-mail page
  // instead of creating the account. The field stops at 15 characters, and while a submit runs it
  // cannot be edited, so the name on show stays the one being checked.
  return (
    <FormPage>
      <CreateUsernameHeader />
      <View style={themedStyles.form}>
        <OnboardingInputHeader text={label} />
        <OnboardingInput
          accessibilityLabel={label}
          value={form.username}
          editable={!form.isBusy}
          maxLength={15}
          autoComplete="username"
          returnKeyType={form.takesPromoCode ? 'next' : 'go'}
          onChangeText={form.changeUsername}
          onSubmitEditing={() => {
            // The return key follows the same condition as its label: "next" goes to the promotion
            // code, and "go" submits because no field is left.
            if (form.takesPromoCode) promoCodeInput.current?.focus()
            else start(() => form.submit())
          }}
        />
        <UsernameHelp texts={TEXTS} {...form} />
        {form.takesPromoCode && (
          <PromoCode {...form} inputRef={promoCodeInput} />
        )}
        <SubmitButton
          text={{
            i18nKey: form.isByPhone ? `${TEXTS}.continue` : `${TEXTS}.button`,
          }}
          isValid={form.isValid}
          isBusy={form.isBusy}
          style={themedStyles.button}
          onPress={form.submit}
        />
        <View style={styles.captions}>
          <Text style={themedStyles.caption}>
            {i18nService.t('onboarding.signUp.birthday.legal')}
          </Text>
          <TextWrapper
            i18nKey="legalDisclaimers.gamblingProblem"
            style={themedStyles.caption}
          />
        </View>
      </View>
    </FormPage>
  )
}

function CreateUsernameHeader() {
  const i18nService = useI18nService()
  return (
    <TitleHeader
      title={i18nService.t(`${TEXTS}.header`)}
      subtitle={i18nService.t(`${TEXTS}.body`)}
    />
  )
}

/**
 * Text and checkbox are two ways to answer one question. Typing clears the tick, and ticking
 * replaces the text with the configured default, or with nothing if there is none. The go key
 * submits the whole form, username included, so with an invalid username it does nothing.
 */
function PromoCode({
  isBusy,
  promoCode,
  hasNoCode,
  changePromoCode,
  toggleNoCode,
  submit,
  inputRef,
}: ReturnType<typeof useUsername> & {inputRef: Ref<TextInputElement>}) {
  const i18nService = useI18nService()
  const title = i18nService.t('onboarding.promoCodes.title')
  const noCode = i18nService.t('onboarding.promoCodes.noCode')
  return (
    <View style={themedStyles.field}>
      <OnboardingInputHeader text={title} />
      <OnboardingInput
        accessibilityLabel={title}
        inputRef={inputRef}
        value={promoCode}
        editable={!isBusy}
        returnKeyType="go"
        onChangeText={changePromoCode}
        onSubmitEditing={submit}
      />
      <View style={styles.noCode}>
        <Checkbox
          size={scaledWidth(20)}
          isChecked={hasNoCode}
          accessibilityLabel={noCode}
          onChange={toggleNoCode}
        />
        <Text style={styles.noCodeText}>{noCode}</Text>
      </View>
    </View>
  )
}

// The social sign-up opens this page by the same constant, without any passProps; what the page
// needs comes from the store and the configuration.
Username.screenName = NAVIGATION_SCREENS.ONBOARDING.USERNAME

/**
 * On the two squarest groups of ratios the captions move up, with a margin of wp(5) instead of
 * wp(10.7). The checkbox row keeps its spacing.
 */
const higher = {captions: {marginTop: wp(5)}}

const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      noCode: {
        flexDirection: 'row',
        alignItems: 'center',
        marginTop: scaledWidth(12),
      },
      noCodeText: {...Typography.BODY_MEDIUM, textAlign: 'left'},
      captions: {marginTop: wp(10.7)},
    },
    {
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT(higher),
      ...Ratios.TWELVE_BY_EIGHT_AND_BELOW(higher),
    },
  ),
})
