import {res} from '@app/constants/res'
import type {Translator} from '@app/domain/Translator'
import type {GolfContest} from '@services/shared/records'
import dayjs from 'dayjs'
import sortBy from 'lodash/sortBy'

/** One choice of what the schedule shows. */
export type LeagueScheduleItem = {
  /** The contest's, or `res.Schedule.Full` for the player's whole season. */
  id: string
  contestId?: string
  /** On up to three lines. */
  title: string
  start?: string
  end?: string
}

const ONE_LINE = 12
const TWO_LINES = 34

/** A day without a time is a day here, not in Greenwich. */
export function dayOf(date: string | undefined): string | undefined {
  const day = dayjs(date || Number.NaN)
  return day.isValid() ? day.format('MMM DD') : undefined
}

/** A long name breaks at a blank, if it has one early enough. */
function inTwo(name: string): string {
  const end = name.slice(0, TWO_LINES).lastIndexOf(' ')
  return end > 0 ? `${name.slice(0, end)}\n${name.slice(end + 1)}` : name
}

export function tournamentTitle({
  name,
  start,
  end,
}: {
  name: string
  start?: string
  end?: string
}): string {
  const days = [dayOf(start), dayOf(end)].filter(Boolean)
  const lines = name.length > TWO_LINES ? inTwo(name) : name
  if (days.length === 0) return lines
  const between = name.length > ONE_LINE ? '\n' : ' '
  return `${lines}${between}(${days.join('-')})`
}

function itemOf({_id, games}: GolfContest): LeagueScheduleItem {
  const {name, extendedFields} = games?.[0] ?? {}
  const {start_date: start, end_date: end} = extendedFields ?? {}
  const title = tournamentTitle({name: name ?? '', start, end})
  return {id: _id, contestId: _id, title, start, end}
}

/** The whole season first, then its tournaments as they are played. */
export const scheduleItems = (
  contests: readonly GolfContest[],
  i18n: Translator,
): LeagueScheduleItem[] => [
  {id: res.Schedule.Full, title: i18n.t('leagueHome.schedule.full-schedule')},
  // Without a readable date it comes last.
  ...sortBy(contests.map(itemOf), ({start}) =>
    dayjs(start || Number.NaN).valueOf(),
  ),
]
