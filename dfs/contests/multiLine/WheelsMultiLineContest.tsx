/*
 * Wraps MultiLineContest for the wheels, adding a title bar and a fixed render type and handing on
 * the other props as they are. Fetching, paging and the bottom bar stay with the inner component.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {WheelsTitleBar} from '@dfs/lobby/header/WheelsTitleBar'
import {COLORS} from '@dfs/styles/colors'
import {type ScreenProps, useStatusBar} from '@platform/navigation'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {MultiLineContest, type MultiLineContestProps} from './MultiLineContest'

/** The picks for the wheel, with a title bar of their own. */
export function WheelsMultiLineContest({
  componentId,
  ...contest
}: ScreenProps & MultiLineContestProps) {
  const {top} = useSafeAreaInsets()
  useStatusBar('dark')
  // The top inset keeps the title bar clear of the status bar. The render type stands after the
  // spread, so it wins over one passed in.
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <WheelsTitleBar
        parentComponentId={componentId}
        contestId={contest.contestId}
      />
      <MultiLineContest
        {...contest}
        contestRenderType={ContestRenderTypes.wheels}
      />
    </View>
  )
}

WheelsMultiLineContest.screenName =
  NAVIGATION_SCREENS.WHEELS.MULTI_LINE_PICK_SELECTION

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
})
