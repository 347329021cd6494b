/*
 * Hands the strips to FlashList, which draws those near the window and reuses elements among
 * strips of one type. Row numbers that come through the ref become places among the strips first,
 * and the ends FlashList reports are filtered to one for each length. What it gets for drawing
 * rows and gaps is kept between draws.
 */
import {ScrollView} from '@platform/primitives'
import {FlashList, type FlashListRef} from '@shopify/flash-list'
import {useImperativeHandle, useMemo, useRef} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {DrawnStrip} from './DrawnStrip'
import {RefreshControl} from './RefreshControl'
import {reportScroll, SCROLL_STEP_MS} from './reportScroll'
import {NEAR_START, placeOfRow} from './strips'
import type {Strip, StripListProps} from './types'
import {useEndReached} from './useEndReached'

export function StripList<Row, Section>({
  strips,
  draw,
  estimatedSize,
  header,
  footer,
  empty,
  gap = 0,
  onEndReached,
  onScroll,
  onRefresh,
  isRefreshing = false,
  refreshColor,
  choice = '',
  style,
  contentStyle,
  ref,
}: StripListProps<Row, Section>) {
  const list = useRef<FlashListRef<Strip<Row, Section>>>(null)
  const {height} = useWindowDimensions()
  const reportEnd = useEndReached({onEndReached, isRefreshing}, strips.length)
  // A component type has to stay the same between draws: a new one would unmount and rebuild each
  // gap. A gap of 0 gives no separator at all.
  const Gap = useMemo(
    () => (gap ? () => <View style={{height: gap}} /> : undefined),
    [gap],
  )

  // Made again at each draw, so that scrollToRow searches the strips now shown.
  useImperativeHandle(ref, () => ({
    scrollToTop: () =>
      list.current?.scrollToOffset({offset: 0, animated: true}),
    scrollToRow(row) {
      const index = placeOfRow(strips, row)
      // Under one header, row 0 stands at 1. A row that isn't there gives -1 and scrolls nowhere.
      if (index >= 0) void list.current?.scrollToIndex({index, animated: false})
    },
  }))

  const renderItem = useMemo(
    () =>
      ({item}: {item: Strip<Row, Section>}) => (
        <DrawnStrip strip={item} draw={draw} />
      ),
    [draw],
  )
  // A window of 800 points and rows of 64 give 12.5, so the first batch draws 14.
  const screenful = height / estimatedSize
  return (
    <FlashList
      ref={list}
      data={strips}
      keyExtractor={({key}) => choice + key}
      getItemType={({type}) => type}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
      ItemSeparatorComponent={Gap}
      onEndReached={reportEnd}
      onScroll={onScroll && reportScroll(onScroll)}
      scrollEventThrottle={SCROLL_STEP_MS}
      refreshControl={
        onRefresh && (
          <RefreshControl
            colors={refreshColor ? [refreshColor] : undefined}
            refreshing={isRefreshing}
            tintColor={refreshColor}
            onRefresh={onRefresh}
          />
        )
      }
      renderScrollComponent={ScrollView}
      overrideProps={{initialDrawBatchSize: Math.ceil(screenful) + 1}}
      maintainVisibleContentPosition={{autoscrollToTopThreshold: NEAR_START}}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={StyleSheet.flatten(style)}
      contentContainerStyle={contentStyle}
    />
  )
}
