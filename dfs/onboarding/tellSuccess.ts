import {showNagAlert} from '@dfs/navigation/messages'

/** Where a success leaves nothing but an empty form, which would look like a failure. */
export function tellSuccess(): void {
  showNagAlert({
    type: 'success',
    i18nKey: 'onboarding.identityVerification.verificationSuccess.title',
  })
}
