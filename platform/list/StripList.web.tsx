import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {
  type ReactElement,
  type RefObject,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react'
import {StyleSheet, View} from 'react-native'
import {Anchored} from './Anchored'
import {DrawnStrip} from './DrawnStrip'
import {RefreshSign} from './RefreshSign'
import {reportScroll, SCROLL_STEP_MS} from './reportScroll'
import {placeOfRow} from './strips'
import type {Strip, StripListProps} from './types'
import {useEndReached} from './useEndReached'
import {usePullDown} from './usePullDown'
import {useSight} from './useSight'

/** Of rows in a block, and of blocks in a larger one. */
const SHARE = 8
const LARGEST = SHARE ** 2

/**
 * The browser lays rows out by itself, in blocks of blocks, since each thing on a page makes a
 * tap slower. A block that is more than a screen away gives its place to an empty one of its size.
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
  choice,
  style,
  contentStyle,
  ref,
}: StripListProps<Row, Section>) {
  const scroller = useRef<ScrollViewElement>(null)
  const content = useRef<View>(null)
  const [heights] = useState(() => new Map<string, number>())
  const [drawn] = useState(() => new Map<string, Element>())
  const list = useMemo(
    () => ({draw, scroller, heights, drawn, estimatedSize, gap}),
    [draw, heights, drawn, estimatedSize, gap],
  )
  const reportEnd = useEndReached({onEndReached, isRefreshing}, strips.length)
  const isPulled = usePullDown(
    () => scroller.current?.getScrollableNode(),
    isRefreshing ? undefined : onRefresh,
  )

  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroller.current?.scrollTo({x: 0, y: 0, animated: true}),
    scrollToRow(row) {
      const place = placeOfRow(strips, row)
      const rows = content.current as unknown as HTMLElement
      if (place >= 0) bringIntoSight(rows, place)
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
      {(isRefreshing || isPulled) && <RefreshSign color={refreshColor} />}
      {header}
      {strips.length === 0 && empty}
      <View ref={content} style={{gap}}>
        <Anchored {...{scroller, drawn, strips, choice}}>
          <Blocks list={list} strips={strips} first={0} length={LARGEST} />
        </Anchored>
      </View>
      {reportEnd && strips.length > 0 && (
        <End key={strips.length} scroller={scroller} onNear={reportEnd} />
      )}
      {footer}
    </ScrollView>
  )
}

/** Again and again, since what comes into sight is drawn only then, and moves the row. */
function bringIntoSight(rows: Element, place: number, times = 3): void {
  const way = [
    Math.floor(place / LARGEST),
    Math.floor(place / SHARE) % SHARE,
    place % SHARE,
  ]
  let deepest = rows
  for (const at of way) deepest = deepest.children[at] ?? deepest
  deepest.scrollIntoView()
  if (times > 1) setTimeout(bringIntoSight, 100, rows, place, times - 1)
}

type Scroller = RefObject<ScrollViewElement | null>

type BlockProps<Row, Section> = {
  /** What all blocks share. */
  list: {
    draw: (strip: Strip<Row, Section>) => ReactElement | null
    scroller: Scroller
    /** Of blocks that have left, by what they hold. */
    heights: Map<string, number>
    /** Rows by their key. */
    drawn: Map<string, Element>
    estimatedSize: number
    gap: number
  }
  strips: readonly Strip<Row, Section>[]
  /** The place of its first strip in the list. */
  first: number
  /** How many strips a block holds, unless the list ends in it. */
  length: number
}

const Blocks = <Row, Section>({
  list,
  strips,
  first,
  length,
}: BlockProps<Row, Section>) =>
  Array.from({length: Math.ceil(strips.length / length)}, (_, at) => (
    <Block
      // biome-ignore lint/suspicious/noArrayIndexKey: a block is a place, whatever is in it
      key={at}
      list={list}
      strips={strips.slice(at * length, (at + 1) * length)}
      first={first + at * length}
      length={length}
    />
  ))

function Block<Row, Section>({
  list,
  strips,
  first,
  length,
}: BlockProps<Row, Section>) {
  const {draw, scroller, heights, drawn, estimatedSize, gap} = list
  const frame = useRef<View>(null)
  // What a screen begins with doesn't wait for the browser's word on what is in sight.
  const [isNear, setIsNear] = useState(
    first * estimatedSize < window.innerHeight,
  )
  const [known, setKnown] = useState({strips, arrivals: 0})
  if (known.strips !== strips) {
    // Neither do rows that come from another block, where they may have been in sight.
    const hasArrived = !isNear && strips.some(({key}) => drawn.has(key))
    if (hasArrived) setIsNear(true)
    setKnown({strips, arrivals: known.arrivals + Number(hasArrived)})
  }
  const place = `${first}+${strips.length}`
  const look = ({isIntersecting, target}: IntersectionObserverEntry) => {
    // Measured while its rows are still there.
    if (!isIntersecting)
      heights.set(place, (target as HTMLElement).offsetHeight)
    setIsNear(isIntersecting)
  }
  useSight(frame, scroller, look, known.arrivals)

  const height =
    heights.get(place) ?? strips.length * (estimatedSize + gap) - gap
  const shown = isNear ? strips : undefined
  // Most blocks are far away, where new rows change nothing.
  return useMemo(() => {
    if (!shown) return <View ref={frame} style={{height}} />
    return (
      <View ref={frame} style={{gap}}>
        {length > SHARE ? (
          <Blocks
            list={list}
            strips={shown}
            first={first}
            length={length / SHARE}
          />
        ) : (
          shown.map(strip => (
            <View
              key={strip.key}
              ref={row => {
                if (row) drawn.set(strip.key, row as unknown as Element)
                else drawn.delete(strip.key)
              }}
            >
              <DrawnStrip strip={strip} draw={draw} />
            </View>
          ))
        )}
      </View>
    )
  }, [list, draw, drawn, gap, shown, first, length, height])
}

function End({scroller, onNear}: {scroller: Scroller; onNear: () => void}) {
  const frame = useRef<View>(null)
  useSight(frame, scroller, ({isIntersecting}) => {
    if (isIntersecting) onNear()
  })
  return <View ref={frame} style={styles.end} />
}

const styles = StyleSheet.create({
  end: {height: 1, width: 1, marginTop: -1},
})
