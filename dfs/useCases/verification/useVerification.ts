import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {openModalV2} from '@dfs/navigation/modals'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import {useStoreSelector} from '@dfs/store'
import {
  selectHasUserAttemptedToVerify,
  selectIdentityVerificationStatus,
  selectIsOutOfVerificationAttempts,
} from '@dfs/store/selectors'
import {fullScreenVerificationModalOptions} from '@dfs/verifyIdentity/fullScreenVerificationModalOptions'
import {useCallback} from 'react'

const {HOME, PHOTO_IDENTIFICATION_UPLOAD} = NAVIGATION_SCREENS.VERIFY_IDENTITY

/**
 * Lets only verified players through to what moves money. Everybody else is asked
 * who they are first, and goes on from there once the server knows them.
 */
export function useVerification<Given = void, Result = unknown>({
  onSuccess,
}: {
  onSuccess: (given: Given) => Result
}) {
  const isVerified = useStoreSelector(selectIdentityVerificationStatus)
  const isOutOfAttempts = useStoreSelector(selectIsOutOfVerificationAttempts)
  const hasAttemptedToVerify = useStoreSelector(selectHasUserAttemptedToVerify)

  const verification = useCallback(
    (given: Given): Result | undefined => {
      if (isVerified) return onSuccess(given)
      const page: ModalOptions = isOutOfAttempts
        ? {screen: PHOTO_IDENTIFICATION_UPLOAD}
        : {
            screen: HOME,
            props: {onSuccess: () => onSuccess(given), hasAttemptedToVerify},
          }
      openModalV2({
        ...page,
        options: fullScreenVerificationModalOptions(page.screen),
      })
    },
    [isVerified, isOutOfAttempts, hasAttemptedToVerify, onSuccess],
  )
  return {verification}
}
