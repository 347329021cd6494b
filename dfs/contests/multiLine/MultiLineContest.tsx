/*
 * Fetches a contest and shows its league pages above the bottom bar, or a view for reloading while
 * there are no sections. One refresh function serves both the polling and the pages. The contest's
 * id and render type together identify the picks, so the pages, the bar and usePicksInView must be
 * given the same pair.
 */
import {ReloadPicks} from '@dfs/components/ReloadPicks/ReloadPicks'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {QuestionStatus} from '@dfs/enums/questions'
import type {ContestAdvertisement} from '@dfs/services/clientBackend/multiLine'
import {COLORS} from '@dfs/styles/colors'
import {useGetMultiLineContest} from '@dfs/useCases/contests/useGetMultiLineContest'
import {start} from '@platform/async/start'
import {keyboard} from '@platform/keyboard'
import {useIsInSight} from '@platform/navigation'
import {useCallback, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {MultiLineBottomBar} from './bottomBar/MultiLineBottomBar'
import {ContestPages} from './ContestPages'
import {usePicksInView} from './usePicksInView'
import {usePolling} from './usePolling'

export type MultiLineContestProps = {
  contestId: string
  contestAdvertisement?: ContestAdvertisement
  /** Of the questions to show; administrators look at others too. */
  questionStatus?: QuestionStatus
  contestRenderType?: ContestRenderTypes
  /** The tab to begin with. */
  league?: string
  periodClassifier?: string
}

/** Where picks are made: a page of players and their questions for each league. */
export function MultiLineContest({
  contestId,
  contestAdvertisement,
  questionStatus = QuestionStatus.available,
  contestRenderType = ContestRenderTypes.multiLine,
  league,
  periodClassifier,
}: MultiLineContestProps) {
  const view = {contestId, contestRenderType}
  const {contest, isLoading, fetchContest} = useGetMultiLineContest({
    ...view,
    questionStatus,
  })
  // Stays the same function as long as fetchContest does. A new one at each draw would defeat the
  // memo of ContestPages.
  const refresh = useCallback(() => start(fetchContest()), [fetchContest])
  usePolling(refresh)
  usePicksInView(view)
  // The contest often comes after its screen, and goes together with it.
  const isInSight = useIsInSight()
  // Acts when the screen comes into sight, and also when this component mounts on a screen already
  // in sight. Going out of sight does nothing.
  useEffect(() => {
    if (isInSight) keyboard.dismiss()
  }, [isInSight])

  // A missing contest, missing sections and an empty list all end here, so ContestPages gets at
  // least one section. The hooks stand above this return because they must run at every draw.
  if (!contest?.sections?.length) {
    return (
      <ReloadPicks
        isLoading={isLoading}
        onPress={() => start(fetchContest({setTab: true}))}
      />
    )
  }

  return (
    <View style={styles.screen}>
      <ContestPages
        sections={contest.sections}
        league={league}
        periodClassifier={periodClassifier}
        contestId={contestId}
        contestRenderType={contestRenderType}
        questionStatus={questionStatus}
        contestAdvertisement={contestAdvertisement}
        onRefresh={refresh}
      />
      <MultiLineBottomBar {...view} />
    </View>
  )
}

MultiLineContest.screenName = NAVIGATION_SCREENS.MULTI_LINE.MULTI_LINE_CONTEST

/**
 * Anything the children draw beyond the edges of the screen is cut off.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: COLORS.BASE_BACKGROUND,
  },
})
