/*
 * Shows recent spins and, below them in the same scroll view, recent wins, both read from the
 * store and fetched again on a pull or a retry. Two tabs scroll to the sections, and the scroll
 * position in turn decides which tab is lit. Offsets are kept in refs, so scrolling redraws only
 * when the active tab changes.
 */
import {EntryTile} from '@dfs/components/EntryTile/EntryTile'
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NoEntries} from '@dfs/components/NoEntries/NoEntries'
import {UnAuthedOnboardingButtons} from '@dfs/components/SignedInGate/UnAuthedOnboardingButtons'
import {Tab} from '@dfs/components/TabBars/Tab'
import {CommunityTabEnum} from '@dfs/enums/entries'
import {TrophyIcon, WheelIcon} from '@dfs/icons/game'
import {useStoreSelector} from '@dfs/store'
import {selectRecentSpins, selectRecentWins} from '@dfs/store/selectors'
import {useFetchCommunity} from '@dfs/useCases/community/useFetchCommunity'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {RefreshControl} from '@platform/list/RefreshControl'
import {ScrollView, type ScrollViewElement, Text} from '@platform/primitives'
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {NoSpins} from './NoSpins'
import {RecentSpinsFooter} from './RecentSpinsFooter'
import {SpinTile} from './SpinTile'
import {styles} from './styles'

const {RECENT_SPINS, RECENT_WINS} = CommunityTabEnum

/** How near the top the wins' header comes before their tab lights up. */
const NEAR_TOP = 25

export function CommunityInner({componentId}: {componentId: string}) {
  const i18nService = useI18nService()
  const spins = useStoreSelector(selectRecentSpins)
  const wins = useStoreSelector(selectRecentWins)
  // Tells a list that was never read from one that was read and is empty: the first gets a retry,
  // the second a friendly note.
  const areSpinsKnown = useStoreSelector(
    ({community}) => !!community.recentSpinsEntries,
  )
  const areWinsKnown = useStoreSelector(
    ({community}) => !!community.recentWinsEntries,
  )
  const {fetchCommunity, finishedInitialLoading, isLoading} =
    useFetchCommunity()

  const refresh = () => start(fetchCommunity())

  const list = useRef<ScrollViewElement>(null)
  const offset = useRef(0)
  const winsAt = useRef(0)
  const [activeTab, setActiveTab] = useState<CommunityTabEnum>(RECENT_SPINS)
  // With the wins' header at 900, an offset of 874 still counts as spins and 875 as wins. It runs
  // on scroll and on layout, because a change in the length of the spins moves the header without
  // any scrolling.
  const followScroll = () => {
    const isInSpins = offset.current < winsAt.current - NEAR_TOP
    setActiveTab(isInSpins ? RECENT_SPINS : RECENT_WINS)
  }
  // Doesn't set the tab itself; the scroll events that follow do.
  const scrollTo = (y: number) => list.current?.scrollTo({y, animated: true})

  // When the store already holds entries of both kinds they are shown at once, while the fetch
  // goes on. With only one kind the spinner stays until the first load has finished.
  const hasBoth = spins.length > 0 && wins.length > 0
  const isUnread = !areSpinsKnown && !areWinsKnown
  if (!finishedInitialLoading && !hasBoth) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner loading size="large" />
      </View>
    )
  }
  // With neither list there is one retry for the whole screen. If only one is lacking, its section
  // shows a retry and the other stays readable.
  if (isUnread) return <ListFailure onRetry={refresh} />
  return (
    <>
      <UnAuthedOnboardingButtons />
      <View accessibilityRole="tablist" style={styles.tabs}>
        <Tab
          type={RECENT_SPINS}
          activeTab={activeTab}
          Icon={WheelIcon}
          i18nKey="community.tabBar.recentSpins"
          onPress={() => scrollTo(0)}
        />
        <Tab
          type={RECENT_WINS}
          activeTab={activeTab}
          Icon={TrophyIcon}
          i18nKey="community.tabBar.recentWins"
          onPress={() => scrollTo(winsAt.current)}
        />
      </View>
      <ScrollView
        ref={list}
        scrollEventThrottle={8}
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={refresh} />
        }
        style={styles.list}
        contentContainerStyle={styles.content}
        onScroll={({nativeEvent}) => {
          // Must be stored before followScroll, which reads it.
          offset.current = nativeEvent.contentOffset.y
          followScroll()
        }}
      >
        <Text accessibilityRole="header" style={styles.header}>
          {i18nService.t('community.recentSpins.title')}
        </Text>
        {!areSpinsKnown && <ListFailure onRetry={refresh} />}
        {areSpinsKnown && spins.length === 0 && <NoSpins />}
        {spins.map(entry => (
          <SpinTile key={entry._id} entry={entry} />
        ))}
        <RecentSpinsFooter />
        <Text
          accessibilityRole="header"
          style={styles.header}
          onLayout={({nativeEvent}) => {
            // The layout is relative to the scroll view's content, so y can serve directly as a
            // scroll offset, both for the comparison and for the tab's press.
            winsAt.current = nativeEvent.layout.y
            followScroll()
          }}
        >
          {i18nService.t('community.recentWins.title')}
        </Text>
        {!areWinsKnown && <ListFailure onRetry={refresh} />}
        {areWinsKnown && wins.length === 0 && (
          <NoEntries
            titleKey="recentWins.empty.title"
            subTitleKey="recentWins.empty.subTitle"
          />
        )}
        {wins.map(entry => (
          <EntryTile
            key={entry._id}
            forRecentWins
            componentId={componentId}
            entryId={entry._id}
            overrideEntry={entry}
          />
        ))}
      </ScrollView>
    </>
  )
}
