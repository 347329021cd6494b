import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ContentTypes} from '@dfs/enums/configuration'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {PressableIconTypes} from '@dfs/enums/interface'
import type {Options} from '@platform/navigation'

/** A contest's page, with its rules behind the button at the right. */
export const contestOptions = (rules: {
  contestId: string
  howToPlayContent: ContentTypes
  contestType: ContestRenderTypes
}) =>
  ({
    bottomTabs: {visible: false},
    topBar: {
      rightButtons: [
        {
          id: 'info',
          component: {
            name: NAVIGATION_SCREENS.GENERAL.ICON_BUTTON,
            alignment: 'center',
            passProps: {
              screen: NAVIGATION_SCREENS.FTP.HOW_TO_PLAY,
              iconName: PressableIconTypes.INFO,
              additionalOptions: rules,
            },
          },
        },
      ],
    },
  }) satisfies Options
