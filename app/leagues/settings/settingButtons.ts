/*
 * Decides which settings a player is offered. FAQ and team name are open to everyone, the other
 * entries need the manager, and some of those also a certain league status.
 */
import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import type {Group} from '@services/shared/records'

const {Registration, SeasonCompleted} = res.Groups.Status
const {Navigation: routes} = res

/** What this player may change, in the order in which it is shown. */
export function settingButtons({
  league,
  userId,
  mayRepeat,
}: {
  league: Partial<Group>
  userId: string | null | undefined
  /**
   * Undefined counts as no, because the repeat entry compares with true.
   */
  mayRepeat: boolean | undefined
}) {
  const isManager = GroupUtil.isGroupManager(league as Group, userId)
  // A league has one status at a time, so schedule and size never appear together with the repeat
  // entry.
  const isGathering = isManager && league.status === Registration
  const isOver = isManager && league.status === SeasonCompleted
  const buttons = [
    {text: 'faq', route: routes.LeagueSettingFAQ, isShown: true},
    {
      text: 'editSchedule',
      route: routes.LeagueSettingSchedule,
      isShown: isGathering,
    },
    {
      text: 'editLeagueName',
      route: routes.LeagueSettingLeague,
      isShown: isManager,
    },
    {text: 'editTeamName', route: routes.LeagueSettingTeam, isShown: true},
    {
      text: 'editLeagueSize',
      route: routes.LeagueSettingTeamSize,
      isShown: isGathering,
    },
    {
      text: 'repeatLeague',
      route: routes.LeagueSettingRepeat,
      isShown: isOver && mayRepeat === true,
    },
  ] as const
  return buttons.filter(({isShown}) => isShown)
}
