import {useI18n} from '@services/i18n/useI18n'
import {type PopupContent, usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {ServiceError} from '@services/shared/results'
import {useSpinnerToggle} from '@services/spinner/SpinnerProvider'

export type AccountAction<Subject> = (
  subject: Subject,
  onSuccessUI?: () => void,
  onErrorUI?: () => void,
  /** Once the player has left, the answer counts for nobody. */
  signal?: AbortSignal,
) => void

export const nothing = () => {}

/** How the requests around an account wait, and tell the player what came of them. */
export function useAccountRequest() {
  const {togglePopup} = usePopupToggle()
  const {toggleSpinner} = useSpinnerToggle()
  const i18nManager = useI18n()
  const loggingManager = managers.get('loggingManager')

  const tell = (content: PopupContent) =>
    togglePopup(true, {okButtonLabel: 'OK', ...content})

  return {
    tell,

    /** Why the server refused, or that something else went wrong. */
    tellProblem(refusal: ServiceError | undefined, okPressed?: () => void) {
      const {title, body} = refusal
        ? i18nManager.getErrorMessage(refusal)
        : {title: 'Error', body: 'An other error has occurred.'}
      tell({title, body, okPressed})
    },

    /** Nothing when no answer came; that is logged under the method's name. */
    async request<Result>(
      method: string,
      send: () => Promise<Result>,
      signal?: AbortSignal,
    ): Promise<Result | undefined> {
      const uncover = () => toggleSpinner(false)
      toggleSpinner(true)
      signal?.addEventListener('abort', uncover)
      try {
        return await send()
      } catch (error) {
        loggingManager.logError({error, context: {method}})
        return undefined
      } finally {
        signal?.removeEventListener('abort', uncover)
        // By then the spinner may be somebody else's.
        if (!signal?.aborted) uncover()
      }
    },
  }
}
