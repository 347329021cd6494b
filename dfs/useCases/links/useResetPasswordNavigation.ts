/*
 * Opens the screen for a new password when a link brings both an address and a code and nobody is
 * signed in. Returning false leaves the link to the next callback.
 */
import type {LinkHandler} from '@dfs/services/BranchService'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {selectAccessToken} from '@dfs/store/selectors'

/** Takes the link in the e-mail for a new password. */
const resetPasswordCallback: LinkHandler = ({params}) => {
  const {emailAddress, code} = params
  if (!emailAddress || !code || selectAccessToken(store.getState())) {
    return false
  }
  LibrarySetup.getInstance()
    .navigation()
    .goToResetPassword({emailAddress: String(emailAddress), code: String(code)})
  return true
}

/**
 * One object for all drawings, so the callback keeps its identity.
 */
const callbacks = {resetPasswordCallback}

export const useResetPasswordNavigation = () => callbacks
