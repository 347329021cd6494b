import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {session} from '@platform/session'

async function logOut(): Promise<void> {
  await session.end()
  LibrarySetup.getInstance().navigation().setOnboardingRoot()
}

const actions = {logOut}

/** Signs the player out of the whole app. */
export const useLogOut = () => actions
