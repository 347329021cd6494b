/*
 * Declares two pages that draw an empty coloured view and puts an info button in the top bar of
 * each. The options are a function of the props a page was opened with, so the button can hand the
 * contest on to the how-to-play screen that it opens.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import type {PickEmContestRenderTypes} from '@dfs/enums/contests'
import {PressableIconTypes} from '@dfs/enums/interface'
import type {QuestionStatus} from '@dfs/enums/questions'
import {iconButton} from '@dfs/navigation/pageOptions'
import type {Options} from '@platform/navigation'
import {View} from 'react-native'
import {styles} from './styles'

const {PICK_EM_PRIMER} = NAVIGATION_SCREENS.PICK_SELECTION
const {HOW_TO_PLAY} = NAVIGATION_SCREENS.WHEELS

/**
 * What a page is opened with. `renderType` travels on under another name, `contestRenderType`.
 */
type Opened = {
  contestId: string
  renderType?: PickEmContestRenderTypes
  title?: string
  questionStatuses?: readonly QuestionStatus[]
}

/** The way to the rules is all that these pages have. */
const infoButton =
  (screen: typeof PICK_EM_PRIMER | typeof HOW_TO_PLAY) =>
  ({contestId, renderType}: Opened): Options => ({
    bottomTabs: {visible: false},
    topBar: {
      rightButtons: [
        iconButton('info', PressableIconTypes.INFO, {
          screen,
          props: {showRules: true, contestId, contestRenderType: renderType},
        }),
      ],
    },
  })

/**
 * The props matter to the options below, not to the view.
 */
export const PickEmContest = (_: Opened) => <View style={styles.shell} />
PickEmContest.screenName = NAVIGATION_SCREENS.PICK_SELECTION.PICK_EM
// The outer call fixes the screen to open; the function it returns takes the props of one opening.
// For contestId 'a' the button passes contestId 'a' and showRules true.
PickEmContest.options = infoButton(PICK_EM_PRIMER)

export const WheelsPickSelection = (_: Opened) => <View style={styles.shell} />
WheelsPickSelection.screenName = NAVIGATION_SCREENS.WHEELS.PICK_SELECTION
WheelsPickSelection.options = infoButton(HOW_TO_PLAY)
