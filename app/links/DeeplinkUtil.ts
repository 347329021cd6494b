import {res} from '@app/constants/res'

const {Navigation: routes} = res

const scheme = 'vaskpelto://'

/** Where a link of the app's own leads; nothing for any other. */
export const pathOf = (link: string): string | undefined =>
  link.startsWith(scheme) ? link.slice(scheme.length) : undefined

/** Where a link of the app leads within the golf screens. */
export const DeeplinkUtil = {
  prefixes: [scheme],
  config: {
    initialRouteName: routes.BottomTabNavigator,
    screens: {
      [routes.BottomTabNavigator]: {
        screens: {
          [routes.Play]: 'play',
          [routes.LobbyHome]: {
            initialRouteName: routes.Home,
            screens: {
              [routes.CreateLeague]: 'createLeague',
              [routes.JoinLeague]: 'joinLeague',
            },
          },
        },
      },
      [routes.ProfileStack]: {
        initialRouteName: routes.Profile,
        screens: {[routes.ProfilePastResults]: 'pastResults'},
      },
    },
  },
} as const
