/*
 * Lays cards out in a horizontal pager with a row of dots below. Scrolling writes to one animated
 * value, from which the dots learn the position without a render; a press on a dot goes the other
 * way and scrolls the pager through its ref. Each card has a boundary of its own, so a failure
 * stays on its page.
 */
import {wp} from '@app/domain/screenShares'
import {useHideTabs} from '@app/live/useHideTabs'
import {Boundary} from '@platform/boundary'
import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {type ReactElement, useRef, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {CarouselDots} from './CarouselDots'

/**
 * Taken off each page and given to the row of dots, so that both add up to height: 200 leaves 176
 * for a card.
 */
const DOTS = 24

/**
 * Cards side by side, each as wide as the screen; one stops in the middle. One that can't be
 * drawn leaves its place empty.
 */
export function Carousel({
  children,
  height,
}: {
  /** Each with a key; it fills its page. */
  children: readonly ReactElement[]
  /** With the dots. */
  height: number
}) {
  const pager = useRef<ScrollViewElement>(null)
  const [offset] = useState(() => new Animated.Value(0))
  // Hides the dots but not their row, so the height stays the same.
  const isTabBarHidden = useHideTabs()
  // One page's width, shared by the pages, the division and the jump. At 390, an offset of 585 is
  // position 1.5, halfway between the second and third card, and page 2 is at 780.
  const width = wp(100)

  return (
    <View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEnabled={children.length > 1}
        scrollEventThrottle={200}
        onScroll={Animated.event(
          [{nativeEvent: {contentOffset: {x: offset}}}],
          {useNativeDriver: false},
        )}
      >
        {children.map(card => (
          <View
            key={card.key}
            style={[styles.page, {width, height: height - DOTS}]}
          >
            <Boundary subject={card}>{card}</Boundary>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {!isTabBarHidden && (
          <CarouselDots
            size={children.length}
            position={Animated.divide(offset, width)}
            onSelect={page => pager.current?.scrollTo({x: page * width})}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {paddingHorizontal: 20},
  dots: {
    alignItems: 'center',
    flexDirection: 'row',
    height: DOTS,
    justifyContent: 'center',
  },
})
