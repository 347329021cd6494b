/*
 * Scrolls its children sideways and lays a row of dots over their lower edge. Each scroll event
 * goes through `follow`, which feeds an animated offset for the dots' shape and a rounded index
 * for their colour. A pressed dot takes the other way round: it scrolls the pager, and the scroll
 * events then move the dots.
 */
import {scaledWidth, wp} from '@dfs/styles/size'
import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {windowSize} from '@platform/screen'
import {
  Children,
  isValidElement,
  type ReactNode,
  useMemo,
  useRef,
  useState,
} from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native'
import {CarouselIndicators} from './CarouselIndicators'
import {styles} from './styles'

const CARD_WIDTH = scaledWidth(343)
const CARD_GAP = scaledWidth(8)
/**
 * Room before the first card and after the last.
 */
const EDGE = scaledWidth(16)
const DOT_SIZE = wp(3)

/** Pages as wide as the window or, with `teaseCards`, cards that show the next one's edge. */
export function Carousel({
  children,
  dotColor,
  activeDotColor,
  inactiveDotOpacity,
  dotSize = DOT_SIZE,
  activeDotMultiplier = 2,
  dotContainerStyle,
  containerStyle,
  teaseCards = false,
}: {
  children?: ReactNode
  dotColor?: string
  activeDotColor?: string
  inactiveDotOpacity?: number
  dotSize?: number
  activeDotMultiplier?: number
  dotContainerStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  teaseCards?: boolean
}) {
  const pager = useRef<ScrollViewElement>(null)
  // The lazy initialiser makes one Animated.Value for the component's whole life; a new one on
  // each render would lose the offset.
  const [offset] = useState(() => new Animated.Value(0))
  const [currentPosition, setCurrentPosition] = useState(0)
  const itemWidth = teaseCards ? CARD_WIDTH : windowSize().width
  // The distance between the starts of two neighbours: 343 + 8 = 351 for cards, before scaling, or
  // the window's width for pages.
  const step = teaseCards ? CARD_WIDTH + CARD_GAP : itemWidth
  // Kept between renders because CarouselIndicators rebuilds its interpolations whenever
  // `position` is a new object.
  const position = useMemo(
    () => Animated.divide(offset, itemWidth),
    [offset, itemWidth],
  )
  // toArray drops null, undefined and booleans, so a child left out by a condition gets neither a
  // page nor a dot.
  const items = Children.toArray(children)

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {x} = nativeEvent.contentOffset
    offset.setValue(x)
    // The index changes halfway: with a step of 351, x = 170 is still item 0 and x = 180 is item
    // 1.
    setCurrentPosition(Math.round(x / step))
  }

  // Three cards get left margins 16, 0, 0 and right margins 8, 8, 16. Card i thus starts at 16 +
  // 351i, and stands 16 from the left edge when scrolled to i * step.
  const marginsOf = (index: number): ViewStyle | undefined =>
    teaseCards
      ? {
          marginLeft: index === 0 ? EDGE : 0,
          marginRight: index === items.length - 1 ? EDGE : CARD_GAP,
        }
      : undefined

  // Paging stops at multiples of the scroll view's own width, which fits full pages only, so cards
  // snap by `step` instead. Without disableIntervalMomentum a hard fling could run past several
  // cards.
  return (
    <View style={[styles.container, containerStyle]}>
      <ScrollView
        ref={pager}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={follow}
        {...(teaseCards
          ? {
              snapToInterval: step,
              snapToAlignment: 'start',
              disableIntervalMomentum: true,
              decelerationRate: 'fast',
            }
          : {pagingEnabled: true})}
      >
        {items.map((item, index) => (
          <View
            key={isValidElement(item) ? item.key : index}
            style={[styles.item, {width: itemWidth}, marginsOf(index)]}
          >
            {item}
          </View>
        ))}
      </ScrollView>
      <View style={styles.indicators}>
        <CarouselIndicators
          position={position}
          length={items.length}
          dotColor={dotColor}
          activeDotColor={activeDotColor}
          inactiveOpacity={inactiveDotOpacity}
          currentPosition={currentPosition}
          activeDotMultiplier={activeDotMultiplier}
          dotSize={dotSize}
          dotContainerStyle={dotContainerStyle}
          onSelect={index => pager.current?.scrollTo({x: index * step})}
        />
      </View>
    </View>
  )
}
