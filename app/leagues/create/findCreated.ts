import {session} from '@platform/session'
import type {Group} from '@services/shared/records'
import isEqual from 'fast-deep-equal'
import uniq from 'lodash/uniq'
import {scheduledIds} from '../home/schedule'
import {myNewLeagues} from '../myNewLeagues'
import type {WantedLeague} from './CreateLeagueContext'

/** The server may list them in another order. */
const tournaments = (schedule: WantedLeague['contestIds']) =>
  uniq(scheduledIds(schedule)).sort()

/** The league that a request with a lost answer has made, if it has. */
export async function findCreated(
  {groupName, groupSize, contestIds}: WantedLeague,
  knownIds: readonly string[],
): Promise<Group | undefined> {
  const manager = session.now()?.userId ?? ''
  const leagues = await myNewLeagues(manager, knownIds)
  return leagues.find(
    league =>
      league.manager === manager &&
      league.groupName === groupName &&
      league.registrationSettings?.maxUsers === groupSize &&
      isEqual(
        tournaments(league.details?.contestSchedule),
        tournaments(contestIds),
      ),
  )
}
