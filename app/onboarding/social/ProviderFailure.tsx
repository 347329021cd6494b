/*
 * Tells the player in a modal that signing in through an outside account didn't work. The caller
 * decides when it shows, and the OK button reports back through onClose.
 */
import {DismissableModal} from '@app/ui/DismissableModal'
import {useI18n} from '@services/i18n/useI18n'
import type {Provider} from './providers'

/**
 * The Record type makes a provider without a display name a compile error.
 */
const names: Record<Provider, string> = {
  google: 'Google',
  apple: 'Apple',
  facebook: 'Facebook',
}

type ProviderFailureProps = {
  /**
   * May be missing; the title's text then gets no name to fill in.
   */
  provider?: Provider
  visible: boolean
  onClose: () => void
}

/** Also what a player reads who has thought better of it. */
export function ProviderFailure({
  provider,
  visible,
  onClose,
}: ProviderFailureProps) {
  const i18n = useI18n()
  return (
    <DismissableModal
      visible={visible}
      onDismiss={() => onClose}
      content={{
        title: i18n.t('signUpError.title', {
          which: provider && names[provider],
        }),
        body: i18n.t('signUpError.body'),
        okButtonLabel: i18n.t('signUpError.okButtonLabel'),
        okPressed: onClose,
      }}
    />
  )
}
