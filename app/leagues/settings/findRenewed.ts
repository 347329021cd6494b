import {groupsOf} from '@app/domain/groups'
import {store} from '@app/store'
import {selectLeagues, selectUserId} from '@app/store/selectors'
import type {Group} from '@services/shared/records'
import {myNewLeagues} from '../myNewLeagues'

const continues =
  (leagueId: string) =>
  ({details}: Group) =>
    !!details?.previousGroupIds?.includes(leagueId)

export const storedSuccessor = (leagueId: string): Group | undefined =>
  groupsOf(selectLeagues(store.getState())).find(continues(leagueId))

/** The league that goes on for this one, if there is one already. */
export async function findRenewed(
  leagueId: string,
): Promise<Group | undefined> {
  const stored = storedSuccessor(leagueId)
  const userId = selectUserId(store.getState())
  if (stored || !userId) return stored
  return (await myNewLeagues(userId, [])).find(continues(leagueId))
}
