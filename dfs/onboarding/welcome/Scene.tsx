/*
 * Draws the sky, the ground and two lines of lettering, with the moving parts of a scene on top.
 * Everything is laid out in fixed measures and then scaled as a whole, so children can place
 * themselves in those measures without knowing the size of the page. The scene clips whatever
 * slides or falls beyond its edges.
 */
import {FONTS} from '@dfs/constants/fonts'
import {COLORS} from '@dfs/styles/colors'
import {Text} from '@platform/primitives'
import {type ReactNode, useId, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {
  Circle,
  Defs,
  Path,
  RadialGradient,
  Rect,
  Stop,
} from 'react-native-svg'

/** The measures that the scenes are drawn in, those of the still pages too. */
const WIDTH = 338
const HEIGHT = 480

/**
 * Pairs of x and y in the scene's own measures. A pair is also the key of its star, so none may
 * occur twice.
 */
const STARS = [
  [66, 36],
  [244, 34],
  [280, 50],
  [332, 28],
  [92, 120],
  [116, 130],
  [226, 142],
  [272, 152],
  [320, 170],
  [30, 194],
  [22, 258],
  [75, 283],
  [257, 190],
  [312, 288],
  [120, 325],
  [200, 310],
  [40, 330],
  [290, 240],
] as const

/** A lettered night sky that fits into its page, whatever the page's proportions. */
export function Scene({
  title,
  highlight,
  children,
}: {
  title: string
  highlight: string
  children: ReactNode
}) {
  // Nothing shows until the page has been measured. The smaller ratio wins, so that both sides
  // fit: a page of 390 by 600 gives 1.15 and 1.25, and the scene is drawn at 1.15.
  const [scale, setScale] = useState(0)
  // Several scenes may be mounted at once, and in a browser an SVG id counts for the whole
  // document, so each gradient needs its own.
  const sky = useId()
  // A screen reader meets one image, named by the two lines, and not the texts that move inside
  // it.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${title} ${highlight}`}
      style={styles.page}
      onLayout={({nativeEvent: {layout}}) =>
        setScale(Math.min(layout.width / WIDTH, layout.height / HEIGHT))
      }
    >
      <View style={[styles.scene, {transform: [{scale}]}]}>
        <Svg
          width={WIDTH}
          height={HEIGHT}
          viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
          style={StyleSheet.absoluteFill}
        >
          <Defs>
            <RadialGradient id={sky} cx="50%" cy="65%" r="65%">
              <Stop offset="0" stopColor="#3B7384" />
              <Stop offset="0.6" stopColor="#1E4660" />
              <Stop offset="1" stopColor="#0D2434" />
            </RadialGradient>
          </Defs>
          <Rect width={WIDTH} height={HEIGHT} fill={`url(#${sky})`} />
          {STARS.map(([x, y]) => (
            <Circle key={`${x} ${y}`} cx={x} cy={y} r="1" fill="#CFE8EE" />
          ))}
          <Path
            d="M0 404c70-22 130 2 200-2s100-8 138-14v92H0Z"
            fill="#237A74"
          />
        </Svg>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.title, styles.highlight]}>{highlight}</Text>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  scene: {
    flexShrink: 0,
    width: WIDTH,
    height: HEIGHT,
    paddingTop: 30,
    borderRadius: 20,
    overflow: 'hidden',
  },
  title: {
    fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
    fontSize: 33,
    lineHeight: 40,
    fontStyle: 'italic',
    textAlign: 'center',
    color: COLORS.WHITE,
  },
  highlight: {color: COLORS.BRAND_PRIMARY},
})
