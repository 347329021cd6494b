/*
 * Shows the consents a new player gives while signing up: one for the terms and privacy policy
 * together, one for marketing. The ticks live in the onboarding state and not here, so the sign-up
 * screen checks the same values that the boxes show. Links in the texts open in the app's web view
 * screen. On iOS a disclaimer about the platform follows.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {hp, wp} from '@app/domain/screenShares'
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'
import {PeltoText} from '@app/ui/PeltoText'
import {isIOS} from '@platform/device/os'
import {eventLogger} from '@platform/eventLogger'
import {golfMarkers} from '@platform/markup/markers'
import {parseMarkup} from '@platform/markup/parseMarkup'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {useLayoutEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {W} from '../kit/measures'
import type {OnboardingScreen} from '../routes'
import {Checkbox} from './Checkbox'

/** What a new player has to agree to, and what they may. */
export function TermsAndPrivacy({
  navigation,
}: Pick<OnboardingScreen<'OnboardingSocialSignUp'>, 'navigation'>) {
  const i18n = useI18n()
  const urls = useConfig()?.defaults?.urls
  // Handed to the translations as values to fill in. Both are undefined as long as there is no
  // configuration.
  const addresses = {termsUrl: urls?.terms, privacyUrl: urls?.privacy}
  const {state, upsertField} = useOnboardingContext()
  const {acceptedTerms, consentToMarketing} = state

  // Nobody agrees by default. Before the first picture, so that no tick flashes.
  useLayoutEffect(() => {
    // Runs on mounting, so a player who leaves the screen for good and returns has to agree again.
    // It relies on upsertField keeping its identity: a new function would run the effect again and
    // wipe ticks already set.
    upsertField('acceptedTerms', false)
    upsertField('consentToMarketing', false)
  }, [upsertField])

  // consentToMarketing is still the value from before the press, so the event is sent when consent
  // is given and not when it is withdrawn.
  const pressMarketing = () => {
    if (!consentToMarketing) {
      eventLogger.event(res.customAppEvents.accountCreationMarketingEnabled)
    }
    upsertField('consentToMarketing', !consentToMarketing)
  }
  const openPage = (uri: string) =>
    navigation.navigate(res.Navigation.WebViewScreen, {uri})

  return (
    <View style={styles.block}>
      <Consent
        text={
          i18n.t('onboarding.termsOfUse', addresses) +
          i18n.t('onboarding.privacyPolicy', addresses)
        }
        isGiven={acceptedTerms}
        onPress={() => upsertField('acceptedTerms', !acceptedTerms)}
        openPage={openPage}
      />
      <Consent
        text={i18n.t('onboarding.marketingConsent', addresses)}
        isGiven={consentToMarketing}
        onPress={pressMarketing}
        openPage={openPage}
      />
      {isIOS && (
        <PeltoText
          i18nKey="onboarding.platformDisclaimer"
          additionalOptions={{company: 'Apple'}}
          style={commonStyles.disclaimerText}
        />
      )}
    </View>
  )
}

type ConsentProps = {
  /**
   * Still contains its markup; the links in it are what openPage receives.
   */
  text: string
  isGiven: boolean
  onPress: () => void
  /**
   * Separate from onPress, so that reading a page doesn't change the tick.
   */
  openPage: (uri: string) => void
}

function Consent({text, isGiven, onPress, openPage}: ConsentProps) {
  const spoken = parseMarkup(text, golfMarkers).map(span => span.text)
  return (
    <View style={styles.line}>
      <Checkbox
        label={spoken.join('')}
        isChecked={isGiven}
        checkboxColor={Colors.peltoPink}
        checkboxSize={isIOS ? wp(4) : hp(2.3)}
        containerStyle={styles.box}
        onPress={onPress}
      />
      <PeltoText
        openGenericWebView={openPage}
        urlStyle={commonStyles.urlStyle}
        style={[commonStyles.disclaimerText, styles.text]}
      >
        {text}
      </PeltoText>
    </View>
  )
}

/**
 * The B3 after the background colour is its alpha: 179 of 255, so about 70 percent opaque. The
 * text takes the width that the box leaves, which makes long consents wrap beside the box and not
 * below it.
 */
const styles = StyleSheet.create({
  // The picture behind it is too lively for small print.
  block: {
    gap: 10,
    width: 0.88 * W,
    padding: 12,
    borderRadius: 14,
    backgroundColor: `${Colors.darkBlueHome}B3`,
  },
  line: {flexDirection: 'row', gap: 10},
  text: {flex: 1},
  box: {
    width: wp(5),
    height: wp(5),
    borderWidth: 1,
    borderColor: Palette.onboarding.checkbox.borderColor,
  },
})
