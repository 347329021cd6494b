/*
 * Puts the check between a press and the action it stands for. It reads the store when it is
 * called, not when the screen was rendered, so a verification that has just succeeded counts at
 * once. With the record in the store it decides synchronously; otherwise it fetches the record
 * first and returns a promise.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {tellError} from '@dfs/errors/tellError'
import {openModalV2} from '@dfs/navigation/modals'
import type {ModalOptions} from '@dfs/setup/hostTypes'
import {store} from '@dfs/store'
import {
  selectHasUserAttemptedToVerify,
  selectIdentityVerificationStatus,
  selectIsOutOfVerificationAttempts,
} from '@dfs/store/selectors'
import {fullScreenVerificationModalOptions} from '@dfs/verifyIdentity/fullScreenVerificationModalOptions'
import {useHasLeft} from '@platform/navigation'
import {useCallback} from 'react'
import {useFetchUser} from '../account/useFetchUser'

const {HOME, PHOTO_IDENTIFICATION_UPLOAD} = NAVIGATION_SCREENS.VERIFY_IDENTITY

function askWhoTheyAre(onSuccess: () => unknown): void {
  const state = store.getState()
  const hasAttemptedToVerify = selectHasUserAttemptedToVerify(state)
  // Without attempts left the photo page gets no onSuccess, so the action can't go on from there.
  const page: ModalOptions = selectIsOutOfVerificationAttempts(state)
    ? {screen: PHOTO_IDENTIFICATION_UPLOAD}
    : {screen: HOME, props: {onSuccess, hasAttemptedToVerify}}
  openModalV2({
    ...page,
    options: fullScreenVerificationModalOptions(page.screen),
  })
}

/**
 * Lets only verified players through to what moves money. Everybody else is asked
 * who they are first, and goes on from there once the server knows them.
 */
export function useVerification<Given = void, Result = unknown>({
  onSuccess,
}: {
  onSuccess: (given: Given) => Result
}) {
  const {fetchUser} = useFetchUser()
  const hasLeft = useHasLeft()

  const verification = useCallback(
    (given: Given): Result | Promise<Result | undefined> | undefined => {
      const decide = () => {
        const isVerified = selectIdentityVerificationStatus(store.getState())
        if (isVerified) return onSuccess(given)
        // Holds on to what was given, so that the action goes on with the same value after the
        // check. The call itself returns undefined here.
        askWhoTheyAre(() => onSuccess(given))
      }
      const readAndDecide = async () => {
        const {error} = await fetchUser()
        // The fetch may outlast the screen; after that neither the action nor a modal nor an error
        // may follow.
        if (hasLeft()) return
        if (error) tellError(error)
        else return decide()
      }
      // Until their record has been read, a verified player looks like any other.
      return store.getState().user.events ? decide() : readAndDecide()
    },
    [fetchUser, hasLeft, onSuccess],
  )
  return {verification}
}
