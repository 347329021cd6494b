import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {
  type ReactElement,
  type RefObject,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {DrawnStrip} from './DrawnStrip'
import {reportScroll, SCROLL_STEP_MS} from './reportScroll'
import {placeOfRow} from './strips'
import type {Strip, StripListProps} from './types'
import {useEndReached} from './useEndReached'
import {usePullDown} from './usePullDown'
import {useSight} from './useSight'

const BLOCK_LENGTH = 8

/**
 * The browser lays rows out by itself, in blocks. A block that is more than a screen away gives
 * its place to an empty one of its size.
 */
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
  style,
  contentStyle,
  ref,
}: StripListProps<Row, Section>) {
  const scroller = useRef<ScrollViewElement>(null)
  const content = useRef<View>(null)
  const blocks = blocksOf(strips)
  const reportEnd = useEndReached({onEndReached, isRefreshing}, strips.length)
  const isPulled = usePullDown(
    () => scroller.current?.getScrollableNode(),
    isRefreshing ? undefined : onRefresh,
  )

  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollTo({x: 0, y: 0, animated: true}),
    scrollToRow(row) {
      const strip = strips[placeOfRow(strips, row)]
      if (!strip) return
      const at = blocks.findIndex(block => block.includes(strip))
      const block = (content.current as unknown as HTMLElement).children[at]
      block?.scrollIntoView()
      // Its rows are drawn once it is in sight.
      setTimeout(() => {
        block?.children[blocks[at]!.indexOf(strip)]?.scrollIntoView()
      }, 100)
    },
  }))

  return (
    <ScrollView
      ref={scroller}
      // Its rows may have nothing to press, and keys scroll only what has the focus.
      tabIndex={0}
      onScroll={onScroll && reportScroll(onScroll)}
      scrollEventThrottle={SCROLL_STEP_MS}
      style={style}
      contentContainerStyle={contentStyle}
    >
      {(isRefreshing || isPulled) && (
        <ActivityIndicator color={refreshColor} style={styles.refreshing} />
      )}
      {header}
      {strips.length === 0 && empty}
      <View ref={content} style={{gap}}>
        {blocks.map((block, at) => (
          <Block
            // biome-ignore lint/suspicious/noArrayIndexKey: a block is a place, whatever is in it
            key={at}
            scroller={scroller}
            isFirst={at * BLOCK_LENGTH * estimatedSize < window.innerHeight}
            estimate={block.length * (estimatedSize + gap) - gap}
            gap={gap}
            strips={block}
            draw={draw}
          />
        ))}
      </View>
      {reportEnd && strips.length > 0 && (
        <End key={strips.length} scroller={scroller} onNear={reportEnd} />
      )}
      {footer}
    </ScrollView>
  )
}

const blocksOf = <Item,>(items: readonly Item[]): Item[][] =>
  Array.from({length: Math.ceil(items.length / BLOCK_LENGTH)}, (_, at) =>
    items.slice(at * BLOCK_LENGTH, (at + 1) * BLOCK_LENGTH),
  )

type Scroller = RefObject<ScrollViewElement | null>

type BlockProps<Row, Section> = {
  strips: readonly Strip<Row, Section>[]
  draw: (strip: Strip<Row, Section>) => ReactElement | null
  scroller: Scroller
  /** Drawn at once, without waiting for the browser's word on what is in sight. */
  isFirst: boolean
  /** Its height until it has been drawn. */
  estimate: number
  gap: number
}

function Block<Row, Section>({
  strips,
  draw,
  scroller,
  isFirst,
  estimate,
  gap,
}: BlockProps<Row, Section>) {
  const frame = useRef<View>(null)
  const [isNear, setIsNear] = useState(isFirst)
  const lastHeight = useRef<number>(undefined)
  useSight(frame, scroller, ({isIntersecting, boundingClientRect: box}) => {
    // Measured while its rows are still there.
    if (!isIntersecting) lastHeight.current = box.height
    setIsNear(isIntersecting)
  })

  const height = lastHeight.current ?? estimate
  const shown = isNear ? strips : undefined
  // Most blocks are far away, where new rows change nothing.
  return useMemo(
    () => (
      <View ref={frame} style={shown ? {gap} : {height}}>
        {shown?.map(strip => (
          <View key={strip.key}>
            <DrawnStrip strip={strip} draw={draw} />
          </View>
        ))}
      </View>
    ),
    [shown, draw, gap, height],
  )
}

function End({scroller, onNear}: {scroller: Scroller; onNear: () => void}) {
  const frame = useRef<View>(null)
  useSight(frame, scroller, ({isIntersecting}) => {
    if (isIntersecting) onNear()
  })
  return <View ref={frame} style={styles.end} />
}

const styles = StyleSheet.create({
  refreshing: {padding: 16},
  end: {height: 1, width: 1, marginTop: -1},
})
