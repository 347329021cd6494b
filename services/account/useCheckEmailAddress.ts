// No screen uses it.

import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import {nothing, useAccountRequest} from './useAccountRequest'

type EmailCheck = {
  emailAddress: string
  onSuccessUI?: () => void
  onErrorUI?: () => void
  /** What the player reads when somebody has this address. */
  duplicatePopupTitle?: string
  duplicatePopupBody?: string
  duplicatePopupOkButtonLabel?: string
}

export function useCheckEmailAddress() {
  const {request, tell} = useAccountRequest()
  const authenticationManager = managers.get('authenticationManager')

  const checkEmailAddress = ({
    emailAddress,
    onSuccessUI = nothing,
    onErrorUI: okPressed = nothing,
    duplicatePopupTitle,
    duplicatePopupBody,
    duplicatePopupOkButtonLabel,
  }: EmailCheck): void =>
    start(async () => {
      const answer = await request('userCheckEmailAddress.onError()', () =>
        authenticationManager.checkEmailAddress({emailAddress}),
      )
      if (!answer) return tell({title: 'Other Error'})
      if (answer.error) {
        const body = 'Please try again later'
        return tell({title: 'Error', body, okPressed})
      }
      if (answer.exists !== 1) return onSuccessUI()
      tell({
        title: duplicatePopupTitle || 'Account Exists',
        body:
          duplicatePopupBody ||
          'Please sign in with your account associated with this email.',
        okButtonLabel: duplicatePopupOkButtonLabel || 'OK',
        okPressed,
      })
    })
  return {checkEmailAddress}
}
