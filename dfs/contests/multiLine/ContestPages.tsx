/*
 * Draws the league sections as pages of a pager, with a bar of tabs above them when there is more
 * than one. The active tab and a generation come from useLeagueTabs, and pages and tabs are
 * matched by index. Pages with questions report their scrolling to the header handler, whose style
 * in turn moves the bar.
 */
import {Pager} from '@dfs/components/Pager/Pager'
import {LeaguesTabBar} from '@dfs/components/TabBars/LeaguesTabBar'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {EverGreenSectionTypes} from '@dfs/enums/pickSelection'
import type {QuestionStatus} from '@dfs/enums/questions'
import {LeagueStatus} from '@dfs/enums/sports'
import type {
  ContestAdvertisement,
  LeagueSection,
} from '@dfs/services/clientBackend/multiLine'
import {useSelected} from '@dfs/store'
import {selectPickEmPrizeType} from '@dfs/store/selectors'
import {scaledWidth} from '@dfs/styles/size'
import {useHeaderHandler} from '@dfs/useCases/screen/useHeaderHandler'
import {memo, useState} from 'react'
import {StyleSheet} from 'react-native'
import Animated from 'react-native-reanimated'
import {EmptySection} from './section/EmptySection'
import {MultiLineSection} from './section/MultiLineSection'
import {useLeagueTabs} from './useLeagueTabs'

/**
 * Both the height given to the header handler and the space left free at the top of a page; the
 * two must agree, or the bar would cover the first picks.
 */
const BAR_HEIGHT = scaledWidth(76)

/** A page for each league, under their tabs. Asking the server anew doesn't draw them anew. */
export const ContestPages = memo(function ContestPages({
  sections,
  league,
  periodClassifier,
  contestId,
  contestRenderType,
  questionStatus,
  contestAdvertisement,
  onRefresh,
}: {
  /**
   * memo compares props by reference, so a new array here draws the pages again even if its
   * contents are equal.
   */
  sections: readonly LeagueSection[]
  /** The tab to begin with. */
  league?: string
  periodClassifier?: string
  contestId: string
  contestRenderType: ContestRenderTypes
  questionStatus: QuestionStatus
  contestAdvertisement?: ContestAdvertisement
  /**
   * Needs a stable identity for the same reason.
   */
  onRefresh: () => void
}) {
  const contest = {contestId, contestRenderType}
  const prizeType = useSelected(selectPickEmPrizeType, contest)
  const {toggleHeader, headerStyle, followScroll} = useHeaderHandler({
    defaultHeaderHeight: BAR_HEIGHT,
  })
  const {tabs, activeTab, generation, setActiveTab} = useLeagueTabs(sections, {
    league,
    periodClassifier,
  })
  // Handed to the sections to send one to its top. It joins the tab's index with the time, so a
  // second press on the same tab still gives a new value.
  const [scrollKey, setScrollKey] = useState('')

  const hasTabs = tabs.length > 1
  // Scrolling may have moved the bar away, so it is brought back at once, without animation,
  // before the page changes.
  const showTab = (index: number) => {
    toggleHeader({visibility: true, duration: 0})
    setActiveTab(index)
  }
  return (
    <>
      {/* Over the pages, but read and reached by keys before all their picks. */}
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
      <Pager key={generation} page={activeTab}>
        {sections.map((section, index) => {
          // The generation in the key mounts a page anew when it changes, and the index keeps two
          // sections with the same id apart.
          const key = [section.id, index, generation].join('-')
          // An inactive league counts as empty even if it still has questions.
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
              {...contest}
              questionStatus={questionStatus}
              contestAdvertisement={contestAdvertisement}
              sectionIndex={index}
              scrollKey={scrollKey}
              topSpace={hasTabs ? BAR_HEIGHT : 0}
              handleScroll={hasTabs ? followScroll : undefined}
              onRefresh={onRefresh}
            />
          )
        })}
      </Pager>
    </>
  )
})

/**
 * The bar comes before the pages in the tree, so without the zIndex they would be drawn over it.
 */
const styles = StyleSheet.create({
  leagues: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1},
})
