import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfEntry} from '@services/shared/records'

/** The player's own entries of a contest. */
export async function readOwnEntries(wanted: {
  userId: string
  contestId: string
}): Promise<GolfEntry[]> {
  const {entries} = await answered(
    managers.get('entriesManager').getContestUserEntries(wanted),
  )
  if (!entries) throw new Error('No entries in the answer')
  return entries
}
