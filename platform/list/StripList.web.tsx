import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {
  memo,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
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
  horizontal = false,
  stickyHeaders = false,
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
  const blocks = blocksOf(strips, stickyHeaders)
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

  const line = [horizontal && styles.horizontal, {gap}]
  return (
    <ScrollView
      ref={scroller}
      horizontal={horizontal}
      showsHorizontalScrollIndicator={false}
      onScroll={onScroll && reportScroll(onScroll)}
      scrollEventThrottle={SCROLL_STEP_MS}
      style={[horizontal && styles.across, style]}
      contentContainerStyle={contentStyle}
    >
      {(isRefreshing || isPulled) && (
        <ActivityIndicator color={refreshColor} style={styles.refreshing} />
      )}
      {header}
      {strips.length === 0 && empty}
      <View ref={content} style={line}>
        {blocks.map((block, at) => (
          <Block
            // biome-ignore lint/suspicious/noArrayIndexKey: a block is a place, whatever is in it
            key={at}
            scroller={scroller}
            horizontal={horizontal}
            isSticky={stickyHeaders && block[0]?.type === 'header'}
            isFirst={at * BLOCK_LENGTH * estimatedSize < window.innerHeight}
            estimate={block.length * (estimatedSize + gap) - gap}
            style={line}
          >
            {block.map(strip => (
              <Drawn key={strip.key} strip={strip} draw={draw} />
            ))}
          </Block>
        ))}
      </View>
      {reportEnd && strips.length > 0 && (
        <End key={strips.length} scroller={scroller} onNear={reportEnd} />
      )}
      {footer}
    </ScrollView>
  )
}

/** A header that sticks needs a place of its own. */
function blocksOf<Row, Section>(
  strips: readonly Strip<Row, Section>[],
  stickyHeaders: boolean,
): Strip<Row, Section>[][] {
  const blocks: Strip<Row, Section>[][] = []
  let isFull = true
  for (const strip of strips) {
    const isAlone = stickyHeaders && strip.type === 'header'
    if (isFull || isAlone) blocks.push([])
    const block = blocks.at(-1)!
    block.push(strip)
    isFull = isAlone || block.length === BLOCK_LENGTH
  }
  return blocks
}

type Scroller = RefObject<ScrollViewElement | null>

type BlockProps = {
  scroller: Scroller
  horizontal: boolean
  isSticky: boolean
  /** Drawn at once, without waiting for the browser's word on what is in sight. */
  isFirst: boolean
  /** Its size along the list until it has been drawn. */
  estimate: number
  style: StyleProp<ViewStyle>
  children: ReactNode
}

function Block({
  scroller,
  horizontal,
  isSticky,
  isFirst,
  estimate,
  style,
  children,
}: BlockProps) {
  const frame = useRef<View>(null)
  const [isNear, setIsNear] = useState(isFirst)
  const lastSize = useRef<number>(undefined)
  useSight(frame, scroller, ({isIntersecting, boundingClientRect: box}) => {
    // Measured while its rows are still there.
    if (!isIntersecting) lastSize.current = horizontal ? box.width : box.height
    setIsNear(isIntersecting)
  })

  if (isSticky) {
    return (
      <View ref={frame} style={styles.sticky}>
        {children}
      </View>
    )
  }
  const size = lastSize.current ?? estimate
  return (
    <View
      ref={frame}
      style={isNear ? style : horizontal ? {width: size} : {height: size}}
    >
      {isNear && children}
    </View>
  )
}

function End({scroller, onNear}: {scroller: Scroller; onNear: () => void}) {
  const frame = useRef<View>(null)
  useSight(frame, scroller, ({isIntersecting}) => {
    if (isIntersecting) onNear()
  })
  return <View ref={frame} style={styles.end} />
}

type DrawnProps<Row, Section> = {
  strip: Strip<Row, Section>
  draw: (strip: Strip<Row, Section>) => ReactElement | null
}

const Drawn = memo(({strip, draw}: DrawnProps<unknown, unknown>) => (
  <View>{draw(strip)}</View>
)) as <Row, Section>(props: DrawnProps<Row, Section>) => ReactElement

const styles = StyleSheet.create({
  horizontal: {flexDirection: 'row'},
  across: {flexGrow: 0},
  refreshing: {padding: 16},
  // React Native's types know no sticky views, its browser form does.
  sticky: {position: 'sticky' as 'relative', top: 0, zIndex: 1},
  end: {height: 1, width: 1, marginTop: -1},
})
