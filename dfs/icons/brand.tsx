/*
 * Draws the brand's logos, in full, small and stacked forms. Most are SVG outlines from the
 * artwork module, while MinimalLogo swaps in a picture for the ostrel edition. Gradients and clips
 * are referred to by id, so components that need one make it with useId and several logos can
 * share a page.
 */
import {Products} from '@dfs/enums/products'
import {scaledWidth} from '@dfs/styles/size'
import {Picture} from '@platform/picture'
import {useId} from 'react'
import {ClipPath, Defs, G, Path, Rect} from 'react-native-svg'
import shortLogo from '../assets/ostrel/ostrel_x_vask_short.png'
import * as art from './artwork/brand'
import {badge, drawing, type GlyphProps} from './drawing'
import {Gradient} from './Gradient'
import {ProductSelect} from './ProductSelect'

const INK = '#274863'
const GREEN = '#07B092'

/** The whole logo. It keeps its size, whatever the caller's layout asks for. */
export function VaskFantasyLogoSVG(_: Partial<GlyphProps>) {
  const dollar = useId()
  return drawing(
    {width: 82, box: [82, 43], fill: 'none'},
    <Gradient
      id={dollar}
      from={[74.78, 6.07096]}
      to={[51.9314, 28.8671]}
      stops={[{stopColor: '#FF28C2'}, {offset: 1, stopColor: '#FF5AE8'}]}
    />,
    ...art.letters.map(d => <Path key={d} d={d} fill={INK} />),
    <Path d={art.dollar} fill={`url(#${dollar})`} />,
    ...art.script.map(d => <Path key={d} d={d} fill={INK} />),
  )
}

/**
 * A second name for the same component, so a change to one shows in both.
 */
export const VaskLogoSVG = VaskFantasyLogoSVG

export function MinimalLogo({width}: {width?: number | null}) {
  // Keeps the ratio of 108 to 29: a width of 216 gives a height of 58. Without a width both sides
  // are scaled to the screen. The size reaches only the ostrel picture, because the SVG logo
  // ignores its props.
  const size = {
    width: width ?? scaledWidth(108),
    height: width ? (width * 29) / 108 : scaledWidth(29),
  }
  return (
    <ProductSelect
      overrides={{
        [Products.ostrel]: (
          <Picture source={shortLogo} style={size} fit="contain" />
        ),
      }}
    >
      <VaskFantasyLogoSVG />
    </ProductSelect>
  )
}

/**
 * Built once at load, since neither its shape nor its colour depends on props.
 */
const bolt = badge([18, 24], [[art.boltOutline, '#018396']])

export const VaskIcon = (_: Partial<GlyphProps>) => bolt({width: 18})

export function OstrelStacked({width, color}: GlyphProps) {
  const frame = useId()
  // The stroke has the same colour as the fill, so it thickens the words and rounds their corners.
  // The triangles go without it.
  const line = {
    strokeWidth: 0.704699,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const
  // Replaces only the white parts; the green ones keep their colour.
  const ink = color ?? '#fff'
  return drawing(
    {width, box: [130, 88], fill: 'none'},
    <Defs>
      <ClipPath id={frame}>
        <Rect width={130} height={88} />
      </ClipPath>
    </Defs>,
    <G clipPath={`url(#${frame})`}>
      <Path d={art.ostrelWord} fill={ink} stroke={ink} {...line} />
      <Path d={art.ostrelTopWord} fill={GREEN} stroke={GREEN} {...line} />
      <Path d={art.triangleDown} fill={GREEN} />
      <Path d={art.triangleUp} fill={GREEN} />
    </G>,
  )
}

/**
 * One path per letter, each keyed by its own outline, so no two letters may share the same path
 * data. The accents stay green whatever colour is passed.
 */
export const OstrelLogo = ({width, color}: GlyphProps) =>
  drawing(
    {width, box: [193, 23], fill: 'none'},
    ...art.ostrelLetters.map(d => (
      <Path key={d} d={d} fill={color ?? '#fff'} />
    )),
    <Path d={art.ostrelAccents} fill={GREEN} />,
  )
