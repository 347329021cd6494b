import {scaledWidth} from '@dfs/styles/size'
import {isBrowser} from '@platform/device/os'
import {windowSize} from '@platform/screen'
import {type ReactElement, useState} from 'react'
import {Animated, PanResponder, StyleSheet, View} from 'react-native'

/** Of the page in the middle; its neighbours are as much smaller again. */
const SCALE = 0.9
const OVERLAP = scaledWidth(50)
/** Points either way; less may be a press that slipped. */
const CLAIM_AFTER = 10
/** In pages for each millisecond: a flick turns the page, however short it is. */
const FLICK = 0.0008

const useNativeDriver = !isBrowser

/** Pages without an end, the next ones smaller and half hidden at the edges. */
export function LoopingCarousel({
  height,
  children,
}: {
  height: number
  children: readonly ReactElement[]
}) {
  const {width} = windowSize()
  const [isDragged, setIsDragged] = useState(false)
  const [drag] = useState(() => makeDrag(width, setIsDragged))
  const canSwipe = children.length > 1
  // With two pages, the other one lies on both sides.
  const pages = children.length === 2 ? [...children, ...children] : children
  const count = pages.length

  const placeOf = (index: number) => {
    if (!canSwipe) return undefined
    // How many pages it is away from the middle, the short way round.
    const half = count / 2
    const away = Animated.subtract(
      Animated.modulo(Animated.subtract(index + half, drag.position), count),
      half,
    )
    const step = width - OVERLAP
    const far = Math.max(2, half)
    return {
      transform: [
        {
          translateX: away.interpolate({
            inputRange: [-far, -1, 0, 1, far],
            outputRange: [-far * width, -step, 0, step, far * width],
          }),
        },
        {
          scale: away.interpolate({
            inputRange: [-1, 0, 1],
            outputRange: [SCALE * SCALE, SCALE, SCALE * SCALE],
            extrapolate: 'clamp',
          }),
        },
      ],
    }
  }
  return (
    <View
      style={[styles.carousel, {width, height}]}
      {...(canSwipe && drag.panHandlers)}
    >
      {pages.map((page, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages stay in their places
          key={index}
          style={[
            styles.page,
            placeOf(index),
            // A browser would take the end of the drag for a press.
            isDragged && styles.dragged,
          ]}
        >
          {page}
        </Animated.View>
      ))}
    </View>
  )
}

function makeDrag(width: number, tell: (isDragged: boolean) => void) {
  /** In pages; it goes on growing or falling. */
  const position = new Animated.Value(0)
  let page = 0

  const settle = (next: number) => {
    page = next
    Animated.spring(position, {
      toValue: next,
      bounciness: 0,
      useNativeDriver,
    }).start()
  }
  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, {dx, dy}) =>
      Math.abs(dx) > CLAIM_AFTER && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => tell(true),
    onPanResponderMove: (_, {dx}) => position.setValue(page - dx / width),
    onPanResponderRelease: (_, {dx, vx}) => {
      const isFlick = (vx * Math.sign(dx)) / width > FLICK
      const turned = isFlick ? Math.sign(dx) : Math.round(dx / width)
      settle(page - turned)
      setTimeout(tell, 0, false)
    },
    onPanResponderTerminate: () => {
      settle(page)
      tell(false)
    },
  })
  return {position, panHandlers}
}

const styles = StyleSheet.create({
  carousel: {overflow: 'hidden'},
  dragged: {pointerEvents: 'none'},
  page: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: scaledWidth(12),
  },
})
