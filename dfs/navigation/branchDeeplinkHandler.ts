import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {openModalV2} from './modals'
import {namedEntry} from './namedEntry'
import {goToDeposits} from './openers'
import {goToOnboarding} from './roots'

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

  if (!isSignedIn) {
    goToOnboarding()
    return
  }
  switch (deepLinkPath[0]) {
    case 'deposits':
      goToDeposits({resetRootToLobby: true})
      break
    case 'contest':
      handleBranchContestDeepLink({deepLinkPath, params})
      break
    case 'pastEntries': {
      const entry = namedEntry(params)
      if (entry) openModalV2(entry)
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
