/*
 * Draws a vertical gradient and, over it, an optional pattern that fades out towards the bottom.
 * Both are drawn on the same 375 by 722 page, which is scaled to cover the parent. For the ostrel
 * product an empty fragment is given in place of the backdrop.
 */
import {Products} from '@dfs/enums/products'
import * as art from '@dfs/icons/artwork/backgrounds'
import {Gradient} from '@dfs/icons/Gradient'
import {ProductSelect} from '@dfs/icons/ProductSelect'
import {COLORS} from '@dfs/styles/colors'
import {type ReactNode, useId} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {G, Mask, Path, Rect} from 'react-native-svg'

export const BackgroundSvgFill = {
  DARK: 'backgroundFillDark',
  GREY: 'backgroundFillGrey',
} as const

export const BackgroundSvgPaths = {
  BACKGROUND_1: 'background1',
  BACKGROUND_2: 'background2',
  BACKGROUND_3: 'background3',
  BACKGROUND_4: 'background4',
} as const

type Layer = {d: string; fill?: string}

/**
 * Looked up with a plain string, so a name that isn't listed gives undefined and the gradient is
 * drawn alone.
 */
const PATTERNS: Readonly<Record<string, readonly Layer[]>> = {
  background1: [{d: art.pattern1}],
  background2: [{d: art.pattern2}],
  background3: [{d: art.pattern3}],
  background4: [{d: art.pattern4}, {d: art.pattern4Light, fill: '#979797'}],
}

const DARK = ['#121212', 'black'] as const
const GREY = ['#303030', '#121212'] as const
/**
 * The same size stands in the viewBox of Page and in the end points of Fade, whose 187.5 is half
 * the width. Change them together.
 */
const PAGE = {width: 375, height: 722}

type Props = {
  fill?: string
  background?: string
  /** How far below the upper edge the pattern begins. */
  top?: number
}

/** The backdrop of screens that carry one message. It fills its parent. */
export const BackgroundSvg = (props: Props) => (
  <ProductSelect overrides={{[Products.ostrel]: <></>}}>
    <Backdrop {...props} />
  </ProductSelect>
)

function Backdrop({fill, background, top = 0}: Props) {
  // The gradient is found by its id, so each backdrop needs one of its own.
  const id = useId()
  const pattern = background ? PATTERNS[background] : undefined
  return (
    <View style={styles.cover}>
      <Page>
        <Fade id={id} stops={fill === BackgroundSvgFill.GREY ? GREY : DARK} />
        <Rect {...PAGE} fill={`url(#${id})`} />
      </Page>
      <View style={[styles.cover, {top}]}>
        {pattern && <Pattern layers={pattern} />}
      </View>
    </View>
  )
}

/**
 * The mask works by brightness: its gradient runs from #121212 to black, so the pattern is faint
 * at the top and gone at the bottom. A layer without a fill takes the icon stroke colour.
 */
function Pattern({layers}: {layers: readonly Layer[]}) {
  const fade = useId()
  const mask = useId()
  return (
    <Page>
      <Fade id={fade} stops={DARK} />
      <Mask id={mask} x={0} y={0} {...PAGE} maskUnits="userSpaceOnUse">
        <Rect {...PAGE} fill={`url(#${fade})`} />
      </Mask>
      <G mask={`url(#${mask})`}>
        {layers.map(({d, fill = COLORS.ICON_STROKE}) => (
          <Path
            key={d}
            d={d}
            fill={fill}
            fillRule="evenodd"
            clipRule="evenodd"
          />
        ))}
      </G>
    </Page>
  )
}

/**
 * "slice" covers the whole area and cuts off what is too much; xMinYMin keeps the upper left
 * corner in view, so the cut falls on the right or at the bottom.
 */
const Page = ({children}: {children: ReactNode}) => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 375 722"
    preserveAspectRatio="xMinYMin slice"
    fill="none"
  >
    {children}
  </Svg>
)

/**
 * The index of a stop is its offset, which works because there are exactly two: 0 at the top and 1
 * at the bottom.
 */
const Fade = ({id, stops}: {id: string; stops: readonly [string, string]}) => (
  <Gradient
    id={id}
    from={[187.5, 0]}
    to={[187.5, 722]}
    stops={stops.map((stopColor, offset) => ({stopColor, offset}))}
  />
)

/**
 * Touches pass through the backdrop to what lies around it. The pattern's own `top` comes after
 * this style and replaces its upper edge.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
