/*
 * Draws one scrolling page of three sections under a row of tabs, where a tab scrolls to its
 * section instead of swapping the content. Layout callbacks record where the later sections begin
 * and a scroll callback records the offset; the lit tab is worked out from these on every render
 * and has no state of its own. Entries are fetched on mount, on a change of sign-in or player, and
 * on a pull. The list doesn't take the result of that fetch: it reads the entries through its own
 * hook, by the same statuses.
 */
import {EntryTile} from '@dfs/components/EntryTile/EntryTile'
import {TabBarBorder} from '@dfs/components/TabBars/TabBarBorder'
import {TextWrapper} from '@dfs/components/TextWrapper/TextWrapper'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {EntryStatus, TrackingTabEnum} from '@dfs/enums/entries'
import {ComingSoon} from '@dfs/icons/ComingSoon'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {useEntries} from '@dfs/useCases/entries/useEntries'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {useI18nService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {RefreshControl} from '@platform/list/RefreshControl'
import {ScrollView, type ScrollViewElement, Text} from '@platform/primitives'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {View} from 'react-native'
import {NoAuth} from '../NoAuth'
import {TrackingTabBarItem} from '../TrackingTabBarItem'
import {activeSection, topOf} from './activeSection'
import {styles} from './styles'
import {TrackingContestPreview} from './TrackingContestPreview'

const {MY_ENTRIES, SWEATS, RECENT_WINS} = TrackingTabEnum
const TABS = [MY_ENTRIES, SWEATS, RECENT_WINS]
/**
 * One array serves both the fetch and the list, so the two can't ask for different statuses, and
 * its identity stays the same from render to render.
 */
const STATUSES = [EntryStatus.active]

/** The player's live entries above what is to come. */
export function Tracking() {
  const i18nService = useI18nService()
  const isSignedIn = useIsSignedIn()
  const userId = useStoreSelector(selectUserId)
  const {fetchEntries, isLoading} = useFetchEntries()

  const page = useRef<ScrollViewElement>(null)
  const [offset, setOffset] = useState(0)
  // Both views measured for this are direct children of the scroll content, so their `y` can be
  // compared with the scroll offset and handed to `scrollTo` without conversion.
  const [tops, setTops] = useState({sweats: 0, recentWins: 0})
  const [pageHeight, setPageHeight] = useState(0)
  const [lastHeight, setLastHeight] = useState(0)
  const active = activeSection(offset, tops)
  // Works from the tops known to the current render. The page's ref is null until it is mounted,
  // in which case nothing happens.
  const scrollTo = (section: TrackingTabEnum, animated = true) =>
    page.current?.scrollTo({x: 0, y: topOf(section, tops), animated})

  const refresh = () => {
    // Signed out, both the effect and a pull end here without a request.
    if (isSignedIn) start(fetchEntries({statuses: STATUSES}))
  }
  // The effect event sees the latest `refresh` without being a dependency. With `refresh` as a
  // dependency, its new identity on each render would fetch again each time.
  const load = useEffectEvent(refresh)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another player has other entries
  useEffect(() => load(), [isSignedIn, userId])

  // A tab's press scrolls with animation, while a change of the content's size jumps without one
  // to the start of the active section, for example when entries arrive and push the later
  // sections down.
  return (
    <View style={styles.screen}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {TABS.map(tab => (
          <TrackingTabBarItem
            key={tab}
            type={tab}
            activeTab={active}
            onPress={() => scrollTo(tab)}
          />
        ))}
      </View>
      <ScrollView
        ref={page}
        scrollEventThrottle={8}
        refreshControl={
          <RefreshControl refreshing={isLoading} onRefresh={refresh} />
        }
        style={styles.page}
        contentContainerStyle={styles.content}
        onLayout={({nativeEvent}) => setPageHeight(nativeEvent.layout.height)}
        onScroll={({nativeEvent}) => setOffset(nativeEvent.contentOffset.y)}
        onContentSizeChange={() => scrollTo(active, false)}
      >
        {isSignedIn ? (
          <MyEntries />
        ) : (
          <View style={styles.signedOut}>
            <NoAuth i18nKey="entries.unAuthenticated.live" />
          </View>
        )}
        <View
          onLayout={({nativeEvent: {layout}}) =>
            setTops(before => ({...before, sweats: layout.y}))
          }
        >
          <Text accessibilityRole="header" style={styles.title}>
            {i18nService.t('tracking.sectionTitles.sweats')}
          </Text>
        </View>
        <Text style={styles.text}>
          {i18nService.t('tracking.sweatsPlaceholder')}
        </Text>
        <Soon />
        <View
          style={styles.lastSection}
          onLayout={({nativeEvent: {layout}}) => {
            // Merges into the previous value, because the other section's layout callback writes
            // its own field of the same object and neither may undo the other.
            setTops(before => ({...before, recentWins: layout.y}))
            // Feeds the spacer at the end. On a page 700 high, a last section of 500 gets a spacer
            // of 200, just enough to scroll its title to the top; a section taller than the page
            // gets 0, never a negative height.
            setLastHeight(layout.height)
          }}
        >
          <Text accessibilityRole="header" style={styles.title}>
            {i18nService.t('tracking.sectionTitles.recentWins')}
          </Text>
          <Text style={styles.text}>
            {i18nService.t('tracking.recentWinsPlaceholder')}
          </Text>
          <Soon />
          <TrackingContestPreview />
        </View>
        {/* Lets the last section reach the top. */}
        <View style={{height: Math.max(0, pageHeight - lastHeight)}} />
      </ScrollView>
      <TabBarBorder />
    </View>
  )
}

/**
 * Mounted only for a signed-in player, so the entries hook doesn't run without one. The heading
 * carries the number of entries, 0 included; with none, a text and the contest preview take the
 * place of the tiles.
 */
function MyEntries() {
  const i18nService = useI18nService()
  const {entries} = useEntries(STATUSES)
  return (
    <>
      <TextWrapper
        accessibilityRole="header"
        i18nKey="tracking.sectionTitles.myEntries"
        additionalOptions={{numEntries: entries.length}}
        textStyle={styles.title}
        alternateStyle={styles.count}
      />
      {entries.map(({_id}) => (
        <EntryTile key={_id} entryId={_id} />
      ))}
      {entries.length === 0 && (
        <>
          <Text style={styles.text}>{i18nService.t('tracking.noEntries')}</Text>
          <TrackingContestPreview />
        </>
      )}
    </>
  )
}

const Soon = () => (
  <View style={styles.soon}>
    <ComingSoon width={styles.illustration.width} />
  </View>
)

// Set on the function itself, where `FantasyScreen` expects the id of registration.
Tracking.screenName = NAVIGATION_SCREENS.LIVE.HOME
