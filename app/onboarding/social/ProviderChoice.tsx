import {PeltoText} from '@app/ui/PeltoText'
import {isIOS} from '@platform/device/os'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import type {TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {commonStyles} from '../kit/commonStyles'
import {FormContainer} from '../kit/FormContainer'
import {Logo} from '../kit/Logo'
import {H} from '../kit/measures'
import {ProviderFailure} from './ProviderFailure'
import type {Provider} from './providers'
import {SocialLoginButton} from './SocialLoginButton'
import type {ProviderAttempt} from './useProviderAttempt'

type Way = Provider | 'email'

const ways: Way[] = isIOS
  ? ['email', 'facebook', 'google', 'apple']
  : ['email', 'facebook', 'google']

type ProviderChoiceProps = {
  heading: TextKey
  labels: Record<Way, TextKey>
  onChoose: (way: Way) => void
  /** Where a phone number is a way in, too. */
  onPhone?: () => void
  attempt: ProviderAttempt
  children?: ReactNode
}

/** The ways in, one below the other. */
export function ProviderChoice({
  heading,
  labels,
  onChoose,
  onPhone,
  attempt,
  children,
}: ProviderChoiceProps) {
  const i18n = useI18n()
  const {isBusy, provider, hasFailed, forgetFailure} = attempt
  return (
    <FormContainer>
      <View style={styles.page}>
        <Logo />
        <View style={styles.buttons}>
          <PeltoText i18nKey={heading} style={commonStyles.subHeader} />
          {ways.map(type => (
            <SocialLoginButton
              key={type}
              type={type}
              text={i18n.t(labels[type])}
              leftAlign={type === 'apple'}
              disabled={isBusy}
              isBusy={isBusy && type === provider}
              onPress={() => onChoose(type)}
            />
          ))}
          {onPhone && (
            <SocialLoginButton
              type="phone"
              text={i18n.t('loginButtons.newLogin.phone')}
              disabled={isBusy}
              onPress={onPhone}
            />
          )}
        </View>
        {children}
      </View>
      <ProviderFailure
        provider={provider}
        visible={hasFailed}
        onClose={forgetFailure}
      />
    </FormContainer>
  )
}

const styles = MediaQueryStyleSheet.create(
  {
    page: {
      flexGrow: 1,
      alignItems: 'center',
      paddingTop: isIOS ? 0.12 * H : 0.08 * H,
      paddingBottom: 16,
    },
    buttons: {alignItems: 'center', gap: 12, marginBottom: 0.025 * H},
  },
  {
    // Everything in sight, down to the last line of the terms.
    '@media (max-device-height: 700)': {
      page: {paddingTop: 0.04 * H},
      buttons: {gap: 8},
    },
  },
)
