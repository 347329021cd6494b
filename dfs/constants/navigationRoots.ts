/** The bottom-tab layout, the root screens of its tabs and their stacks. */
export const NAVIGATION_ROOTS = {
  BOTTOM_TABS: '@NavigationRoots/BottomTabs',
  LOBBY: '@NavigationRoots/Lobby',
  MORE_GAMES: '@NavigationRoots/MoreGames',
  LIVE: '@NavigationRoots/Live',
  COMMUNITY: '@NavigationRoots/Community',
  MY_CONTESTS: '@NavigationRoots/MyContests',
  NEWS: '@NavigationRoots/News',
  PROFILE: '@NavigationRoots/Profile',
  PROMOS: '@NavigationRoots/Promos',
} as const
