/*
 * Closes the sign-up page with its navigation row and the legal disclaimer. The addresses of the
 * terms and the privacy policy come from the configuration and are passed as options to the
 * translated text, so a translation needs no fixed links.
 */
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {useConfigService} from '@dfs/useCases/useService'
import {themedStyles} from '../styles'
import {SignUpBottomNavigation} from './BottomNavigation'

export function SignUpBottomContent() {
  const configService = useConfigService()
  return (
    <>
      <SignUpBottomNavigation />
      <TextWrapper
        i18nKey="onboarding.signUpDisclaimer"
        additionalOptions={{
          termsUrl: configService.getUrl('terms'),
          privacyUrl: configService.getUrl('privacy'),
        }}
        style={themedStyles.footer}
        urlStyle={themedStyles.footerLink}
      />
    </>
  )
}
