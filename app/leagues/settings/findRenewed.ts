/*
 * Looks for a league whose previousGroupIds contain the given id, first in the store and, only if
 * none is there, among those that myNewLeagues returns.
 */
import {groupsOf} from '@app/domain/groups'
import {store} from '@app/store'
import {selectLeagues} from '@app/store/selectors'
import {session} from '@platform/session'
import type {Group} from '@services/shared/records'
import {myNewLeagues} from '../myNewLeagues'

const continues =
  (leagueId: string) =>
  ({details}: Group) =>
    !!details?.previousGroupIds?.includes(leagueId)

/**
 * Reads the store at the moment of the call, without subscribing to later changes.
 */
export const storedSuccessor = (leagueId: string): Group | undefined =>
  groupsOf(selectLeagues(store.getState())).find(continues(leagueId))

/** The league that goes on for this one, if there is one already. */
export async function findRenewed(
  leagueId: string,
): Promise<Group | undefined> {
  const userId = session.now()?.userId ?? ''
  return (
    storedSuccessor(leagueId) ??
    (await myNewLeagues(userId, [])).find(continues(leagueId))
  )
}
