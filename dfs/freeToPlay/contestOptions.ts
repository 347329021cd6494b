/*
 * Builds the navigation options of a contest page: the bottom tabs are hidden, and the info button
 * opens the how-to-play screen with `rules` handed on whole as its props. `satisfies` checks the
 * object against `Options` without widening its type.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {ContentTypes} from '@dfs/enums/configuration'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {PressableIconTypes} from '@dfs/enums/interface'
import {iconButton} from '@dfs/navigation/pageOptions'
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
        iconButton('info', PressableIconTypes.INFO, {
          screen: NAVIGATION_SCREENS.FTP.HOW_TO_PLAY,
          props: rules,
        }),
      ],
    },
  }) satisfies Options
