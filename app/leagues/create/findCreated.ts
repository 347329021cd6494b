import type {Group} from '@services/shared/records'
import isEqual from 'lodash/isEqual'
import uniq from 'lodash/uniq'
import {scheduledIds} from '../home/schedule'
import {myNewLeagues} from '../myNewLeagues'
import type {Attempt} from './CreateLeagueContext'

/** The league that a request with a lost answer has made, if it has. */
export async function findCreated(
  {wanted, knownIds}: Attempt,
  manager: string,
): Promise<Group | undefined> {
  const leagues = await myNewLeagues(manager, knownIds)
  return leagues.find(
    league =>
      league.manager === manager &&
      league.groupName === wanted.groupName &&
      league.registrationSettings?.maxUsers === wanted.groupSize &&
      isEqual(
        scheduledIds(league.details?.contestSchedule),
        uniq(scheduledIds(wanted.contestIds)),
      ),
  )
}
