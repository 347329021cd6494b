/*
 * Asks for active and upcoming contests, keeps the ids of the pick'em ones and hands them out
 * through `useRead`.
 */
import {useConfigOnceThere} from '@app/config/useConfigOnceThere'
import {ContestTypeVariant} from '@app/constants/variants'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'

/**
 * One shared array: a new one at each draw would look like a change to effects that depend on it.
 */
const NONE: string[] = []

async function fetchPickEmContestIds(): Promise<string[]> {
  const {contests} = await answered(
    managers
      .get('contestManager')
      .getContests({statuses: ['active', 'upcoming'], apiVersion: 'v4'}),
  )
  return (contests ?? [])
    .filter(({type}) => type === ContestTypeVariant.pickEm)
    .map(({_id}) => _id)
}

/** The pick'em contests that are on, read for whoever is signed in. */
export function usePickEmContestIds(isSignedIn: boolean): string[] {
  const hasAddress = !!useConfigOnceThere()
  // Without a key nothing is asked, so the read waits for both the sign-in and the configuration.
  const {answer} = useRead({
    key: isSignedIn && hasAddress ? ['golf', 'pickEm contests'] : undefined,
    ask: fetchPickEmContestIds,
  })
  return answer ?? NONE
}
