import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import type {GolfThunk} from '@app/store'
import {setLeagueDetails} from '@app/store/slices/leagues'
import {fetchContests} from '@app/store/thunks/contests'
import {managers} from '@services/registry/managers'
import type {
  ContestSchedule,
  GolfContest,
  Group,
} from '@services/shared/records'
import isEqual from 'fast-deep-equal'
import {scheduledIds} from '../home/schedule'

const {Active, Shell, Upcoming} = res.Status
const PLAYABLE: string[] = [Active, Shell, Upcoming]

const isPlayable = (contest: GolfContest | undefined) =>
  !!contest && PLAYABLE.includes(contest.status)

/**
 * The tournaments that came too early for this league. They are read anew, and
 * it rejects without them: a missing answer must not cost a league its season.
 */
export const findUnplayable =
  (schedule: ContestSchedule | undefined): GolfThunk<string[]> =>
  async (dispatch, getState) => {
    const contestIds = scheduledIds(schedule)
    const graphQlUrl = configNow()?.defaults?.urls?.graphql
    const found = await dispatch(fetchContests({graphQlUrl, contestIds}))
    if (!found?.length) throw new Error('The scheduled contests did not come')
    const {contests} = getState()
    return contestIds.filter(id => !isPlayable(contests[id]))
  }

/** Takes them off the schedule, here only once the server has done so. */
export const dropUnplayable =
  (league: Group, unplayable: readonly string[]): GolfThunk =>
  async (dispatch, getState) => {
    const before = league.details?.contestSchedule
    const left = (ids: string[] = []) =>
      ids.filter(id => !unplayable.includes(id))
    const contestSchedule = {
      regularSeasonSchedule: left(before?.regularSeasonSchedule),
      playoffSchedule: left(before?.playoffSchedule),
    }
    const {error} = await managers.get('groupManager').patchGroupDetails({
      groupId: league._id,
      details: {contestSchedule, league: res.Groups.League},
    })
    // The manager may have saved another schedule meanwhile.
    const now = getState().leagues[league._id]?.details?.contestSchedule
    if (error || !isEqual(now, before)) return
    dispatch(
      setLeagueDetails({
        id: league._id,
        property: 'contestSchedule',
        contests: contestSchedule,
      }),
    )
  }
