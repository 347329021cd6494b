import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PressableIconTypes} from '@dfs/enums/interface'
import type {Options} from '@platform/navigation'
import {View} from 'react-native'
import {styles} from './styles'

type Opened = {contestId?: string; renderType?: string}

/** The way to the rules is all that these pages have. */
const infoButton =
  (screen: string) =>
  ({contestId, renderType}: Opened): Options => ({
    bottomTabs: {visible: false},
    topBar: {
      rightButtons: [
        {
          id: 'info',
          component: {
            name: NAVIGATION_SCREENS.GENERAL.ICON_BUTTON,
            alignment: 'center',
            passProps: {
              screen,
              iconName: PressableIconTypes.INFO,
              additionalOptions: {
                showRules: true,
                contestId,
                contestRenderType: renderType,
              },
            },
          },
        },
      ],
    },
  })

export const PickEmContest = (_: Opened) => <View style={styles.shell} />
PickEmContest.screenName = NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM
PickEmContest.options = infoButton(
  NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM_PRIMER,
)

export const WheelsPickSelection = (_: Opened) => <View style={styles.shell} />
WheelsPickSelection.screenName = NAVIGATION_SCREENS.WHEELS.PICK_SELECTION
WheelsPickSelection.options = infoButton(NAVIGATION_SCREENS.WHEELS.HOW_TO_PLAY)
