/*
 * Shows contests in a row that snaps from one to the next, and remembers in a ref which one is in
 * front. The scroll handler writes that ref and the effect reads it when the number of contests
 * changes.
 */
import {HorizontalContestTile} from '@dfs/components/ContestTile/HorizontalContestTile'
import type {LobbyContest} from '@dfs/store/records'
import {scaledWidth, wp} from '@dfs/styles/size'
import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {useEffect, useRef} from 'react'
import {View} from 'react-native'
import type {ContestRequest} from './routeContest'
import {styles} from './styles'

/**
 * One card and the gap after it, as set by `contest` and `contestRow` in the styles. Change them
 * together, or the snapping drifts further off with each card.
 */
const STEP = wp(85) + scaledWidth(14)

/** Contests side by side; the next one shows at the edge. */
export function HorizontalContests({
  contests,
  goToContest,
}: {
  contests: readonly LobbyContest[]
  goToContest: (contest: ContestRequest) => void
}) {
  const scroll = useRef<ScrollViewElement>(null)
  // A ref, so scrolling doesn't render the row again.
  const current = useRef(0)
  const last = contests.length - 1
  useEffect(() => {
    // With the fourth card in front (3) and the list cut to two, `last` is 1 and the row jumps
    // back to its start instead of resting past the end.
    if (current.current > last)
      scroll.current?.scrollTo({x: 0, animated: false})
  }, [last])

  return (
    <ScrollView
      ref={scroll}
      horizontal
      scrollEnabled={contests.length > 1}
      showsHorizontalScrollIndicator={false}
      snapToInterval={STEP}
      decelerationRate="fast"
      scrollEventThrottle={32}
      onScroll={({nativeEvent}) => {
        // If a step were 344 points, an offset of 700 would give 2.03 and so card 2.
        current.current = Math.round(nativeEvent.contentOffset.x / STEP)
      }}
      style={styles.contests}
      contentContainerStyle={styles.contestRow}
    >
      {contests.map(contest => {
        const {_id, type, title, renderType, subtitle, lobby} = contest
        // Narrows the type, so the three extra fields are read from pick'em contests alone; for
        // others the spread adds nothing.
        const isPickEm = contest.__typename === 'PickEmContest'
        return (
          <View key={_id} style={styles.contest}>
            <HorizontalContestTile
              image={lobby?.image}
              type={type}
              subtitle={subtitle}
              contestId={_id}
              {...(isPickEm && {
                entriesCount: contest.entriesCount,
                lockTime: contest.scheduled,
                prize: contest.prize,
              })}
              onPress={() => goToContest({_id, type, title, renderType})}
            />
          </View>
        )
      })}
    </ScrollView>
  )
}
