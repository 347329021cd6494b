import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {Pager} from '@dfs/components/Pager/Pager'
import {ReloadPicks} from '@dfs/components/ReloadPicks/ReloadPicks'
import {LeaguesTabBar} from '@dfs/components/TabBars/LeaguesTabBar'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {EverGreenSectionTypes} from '@dfs/enums/pickSelection'
import {QuestionStatus} from '@dfs/enums/questions'
import {LeagueStatus} from '@dfs/enums/sports'
import type {ContestAdvertisement} from '@dfs/services/clientBackend/multiLine'
import {useSelected} from '@dfs/store'
import {selectMultiLinePrizeProperties} from '@dfs/store/selectors'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useGetMultiLineContest} from '@dfs/useCases/contests/useGetMultiLineContest'
import {useHeaderHandler} from '@dfs/useCases/screen/useHeaderHandler'
import {start} from '@platform/async/start'
import {keyboard} from '@platform/keyboard'
import {useIsInSight} from '@platform/navigation'
import {useCallback, useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {MultiLineBottomBar} from './bottomBar/MultiLineBottomBar'
import {EmptySection} from './section/EmptySection'
import {MultiLineSection} from './section/MultiLineSection'
import {useLeagueTabs} from './useLeagueTabs'
import {usePolling} from './usePolling'
import {useViewingFlag} from './useViewingFlag'

const BAR_HEIGHT = scaledWidth(76)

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
  const {prizeType} = useSelected(selectMultiLinePrizeProperties, view)
  const {toggleHeader, headerStyle, followScroll} = useHeaderHandler({
    defaultHeaderHeight: BAR_HEIGHT,
  })
  const {tabs, activeTab, generation, setActiveTab} = useLeagueTabs(
    contest?.sections,
    {league, periodClassifier},
  )
  const [scrollKey, setScrollKey] = useState('')

  const refresh = useCallback(
    () => start(fetchContest({setTab: false})),
    [fetchContest],
  )
  useEffect(() => start(fetchContest({setTab: true})), [fetchContest])
  usePolling(refresh)
  useViewingFlag(contestRenderType)
  // The contest often comes after its screen, and goes together with it.
  const isInSight = useIsInSight()
  useEffect(() => {
    if (isInSight) keyboard.dismiss()
  }, [isInSight])

  if (!contest?.sections?.length) {
    return isLoading ? (
      <View style={styles.screen}>
        <LoadingSpinner loading />
      </View>
    ) : (
      <ReloadPicks onPress={() => start(fetchContest({setTab: true}))} />
    )
  }

  const hasTabs = tabs.length > 1
  const topSpace = hasTabs ? BAR_HEIGHT : 0
  const showTab = (index: number) => {
    toggleHeader({visibility: true, duration: 0})
    setActiveTab(index)
  }
  return (
    <View style={styles.screen}>
      <Pager key={generation} page={activeTab}>
        {contest.sections.map((section, index) => {
          const key = [section.id, index, generation].join('-')
          const isEmpty =
            section.status === LeagueStatus.inactive || !section.qG?.length
          return isEmpty ? (
            <EmptySection
              key={key}
              isActive={index === activeTab}
              league={section.league}
              type={EverGreenSectionTypes.overUnder}
              toggleHeader={toggleHeader}
            />
          ) : (
            <MultiLineSection
              key={key}
              qG={section.qG}
              gameFilters={section.gameFilters}
              league={section.league}
              periodClassifier={section.periodClassifier}
              contestId={contestId}
              contestRenderType={contestRenderType}
              questionStatus={questionStatus}
              contestAdvertisement={contestAdvertisement}
              sectionIndex={index}
              scrollKey={scrollKey}
              topSpace={topSpace}
              handleScroll={hasTabs ? followScroll : undefined}
              onRefresh={refresh}
            />
          )
        })}
      </Pager>
      {hasTabs && (
        <Animated.View style={[styles.leagues, headerStyle]}>
          <LeaguesTabBar
            fullTabs={tabs}
            activeTab={activeTab}
            flexSelected={prizeType === PickEmPrizeTypes.flex}
            onPress={showTab}
            scrollToTop={index => setScrollKey(`${index}-${Date.now()}`)}
          />
        </Animated.View>
      )}
      <MultiLineBottomBar {...view} />
    </View>
  )
}

MultiLineContest.screenName = NAVIGATION_SCREENS.MULTI_LINE.MULTI_LINE_CONTEST

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: COLORS.BASE_BACKGROUND,
  },
  leagues: {position: 'absolute', top: 0, left: 0, right: 0},
})
