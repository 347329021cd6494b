import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {namedEntry} from './namedEntry'

/** The record that a marketing link carries. */
type BranchParams = Record<string, unknown> | null | undefined

/** Where a marketing link leads; without a sign-in always to the onboarding. */
export function branchDeeplinkHandler(
  params: BranchParams,
  isSignedIn: boolean,
): void {
  const path = params?.$deeplink_path
  if (!params || typeof path !== 'string' || !path) return
  const deepLinkPath = path.split('/')
  const setup = LibrarySetup.getInstance()

  if (!isSignedIn) {
    setup.navigation().goToOnboarding()
    return
  }
  switch (deepLinkPath[0]) {
    case 'deposits':
      setup.navigation().goToDeposits({resetRootToLobby: true})
      break
    case 'contest':
      handleBranchContestDeepLink({deepLinkPath, params})
      break
    case 'pastEntries': {
      const entry = namedEntry(params)
      if (entry) setup.openModalV2(entry)
    }
  }
}

/** The path reads "contest", the kind, the contest's id and, for a squad, two more. */
export function handleBranchContestDeepLink({
  deepLinkPath: [, kind, contestId, league, statistic],
}: {
  deepLinkPath: readonly string[]
  params?: BranchParams
}): void {
  const navigation = LibrarySetup.getInstance().navigation()
  if (kind === 'wheels') {
    navigation.goToMultiLineWheelsContest({contestId})
  } else if (kind === 'squad') {
    navigation.goToSquadContest({
      contestId,
      resetRootToLobby: true,
      league,
      statistic,
    })
  }
}
