import {routes} from '@app/constants/routes'
import type {Opener} from '@app/navigation/routes'

/** What the home of a league is opened with; without it, it shows the current league. */
export type LeagueHomeParams = {groupId?: string}

/** Over the tabs, so that the way back leads to where the player comes from. */
export function openLeague(navigation: Opener, groupId: string): void {
  navigation.navigate(routes.ProfileStack, {
    screen: routes.LeagueHome,
    params: {groupId},
  })
}
