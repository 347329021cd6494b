/*
 * Draws a player's helmet or jersey in team colours with a number on it, and a faint card to go
 * behind a picture. Team colours may be missing or null; some parts then take a palette colour,
 * others get no fill prop. Gradients are referred to by ids from a hook, so the helmet and the
 * card must be rendered as components.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {useId} from 'react'
import Svg, {
  Defs,
  G,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Text,
  TSpan,
} from 'react-native-svg'
import * as art from './artwork/players'
import {type Colour, drawing} from './drawing'
import {Gradient} from './Gradient'
import {ProductSelect} from './ProductSelect'

const {DARK_GREY, ICON_STROKE, WHITE} = COLORS
/**
 * The second name is tried where the first isn't known as a font family.
 */
const FONT = 'Teko-Bold, Teko'

/** Facing right. */
export function HelmetIcon({
  width,
  helmetColor,
  primaryColor,
  facemaskColor,
  jerseyNumber = '00',
}: {
  width: number
  helmetColor?: Colour
  primaryColor?: Colour
  facemaskColor?: Colour
  /**
   * The default applies to a missing number only; an empty text stays empty.
   */
  jerseyNumber?: string
}) {
  // Keeps several helmets on one page from sharing one gradient.
  const shade = useId()
  // Null becomes undefined, so the number and the ear part simply have no fill of their own.
  const main = primaryColor ?? undefined
  const mask = facemaskColor ?? DARK_GREY
  // The gradient is a circle of radius 1 at the origin; scaling by rx and ry and then moving to
  // cx, cy turns it into the ellipse the shading needs.
  const {cx, cy, rx, ry} = art.helmetShade
  return drawing(
    {width, box: [88, 80], fill: 'none'},
    <Defs>
      <RadialGradient
        id={shade}
        cx={0}
        cy={0}
        r={1}
        gradientUnits="userSpaceOnUse"
        gradientTransform={`translate(${cx} ${cy}) scale(${rx} ${ry})`}
      >
        <Stop stopColor={ICON_STROKE} />
        <Stop offset="1" stopColor={ICON_STROKE} stopOpacity={0} />
      </RadialGradient>
    </Defs>,
    <Path d={art.helmetBack} fill={mask} />,
    <Path d={art.helmetOutline} fill={DARK_GREY} />,
    <Path d={art.helmetShell} fill={helmetColor ?? WHITE} />,
    <Path d={art.helmetShading} fill={`url(#${shade})`} opacity={0.3} />,
    <Path d={art.helmetEar} fill={main} />,
    <Path d={art.helmetMask} fill={mask} />,
    <Text fontFamily={FONT} fontSize={28} fill={main}>
      <TSpan x={15} y={37}>
        {/* A browser would drop a plain blank at the beginning. */}
        {jerseyNumber.length === 1 ? `\u00A0${jerseyNumber}` : jerseyNumber}
      </TSpan>
    </Text>,
  )
}

export function BasketballJerseyIcon({
  width,
  fillColor,
  accentColor,
  jerseyNumber = '00',
}: {
  width: number
  fillColor?: Colour
  accentColor?: Colour
  jerseyNumber?: string
}) {
  const body = fillColor ?? undefined
  const accent = accentColor ?? undefined
  // The group turns fill and stroke off for what it holds, and each part sets its own. The neck is
  // drawn twice: the body colour first, then the accent at half opacity, which gives a blend of
  // both.
  return drawing(
    {width, box: [50, 84]},
    <G stroke="none" strokeWidth={1} fill="none" fillRule="evenodd">
      <Path d={art.jerseyBody} fill={body} fillRule="nonzero" />
      <Path d={art.jerseyArmholes} fill={accent} fillRule="nonzero" />
      <Path d={art.jerseyNeck} fill={body} fillRule="nonzero" />
      <Path
        d={art.jerseyNeck}
        fill={accent}
        fillOpacity={0.5}
        fillRule="nonzero"
      />
      <Path d={art.jerseyCollar} fill={accent} fillRule="nonzero" />
      <Text
        x="50%"
        y={55}
        textAnchor="middle"
        alignmentBaseline="middle"
        fontFamily={FONT}
        fontSize={32}
        fill={accent}
      >
        {jerseyNumber}
      </Text>
    </G>,
  )
}

/** A faint card behind a player's picture. */
export const PlayerBackground = ({height}: {height: number}) => (
  <ProductSelect overrides={{[Products.ostrel]: <Card height={height} />}} />
)

/**
 * Sized from its height, unlike the other drawings: height 76 gives 2 × 76 × 108 / 76 = 216, twice
 * the view box's width. The shine is fully transparent down to a quarter of the height and grows
 * to 20% white at the bottom.
 */
function Card({height}: {height: number}) {
  const shine = useId()
  return (
    <Svg
      width={(2 * height * 108) / 76}
      height={height}
      viewBox="0 0 108 76"
      fill="none"
    >
      <Gradient
        id={shine}
        from={[0, 0]}
        to={[0, 76]}
        stops={[
          {offset: 0.25, stopColor: '#fff', stopOpacity: 0},
          {offset: 1, stopColor: '#fff', stopOpacity: 0.2},
        ]}
      />
      <Rect width="100%" height="100%" rx={8} fill={`url(#${shine})`} />
    </Svg>
  )
}
