import {createElement, type ReactElement} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import Svg, {Path, type SvgProps} from 'react-native-svg'

export type Colour = string | null

export type GlyphProps = {width: number; color?: Colour}

export type Box = readonly [width: number, height: number]

type RootProps = Omit<SvgProps, 'width' | 'height'>

type Form = {
  box: Box
  /** Where the box begins, if not at its artwork's upper edge. */
  top?: number
  /** What carries the colour. Under a "bare" root an uncoloured glyph is black. */
  paints?: 'path' | 'path, bare root' | 'root' | 'root and path'
  fallback?: string
  /** The fallback replaces an empty text too. */
  neverEmpty?: boolean
  evenOdd?: boolean
  style?: StyleProp<ViewStyle>
}

const EVEN_ODD = {fillRule: 'evenodd', clipRule: 'evenodd'} as const

export function heightFor(width: number, [w, h]: Box): number {
  return (width * h) / w
}

/** The outer element of a drawing, its layers directly inside it. */
export function drawing(
  {width, box, ...props}: RootProps & {width: number; box: Box},
  ...layers: ReactElement[]
): ReactElement<SvgProps> {
  const viewBox = `0 0 ${box[0]} ${box[1]}`
  return createElement(
    Svg,
    {width, height: heightFor(width, box), viewBox, ...props},
    ...layers,
  )
}

/**
 * A picture in one colour. The card form calls some of these as plain functions and
 * writes what they return into a page: so no component may stand around the drawing,
 * and a path carries nothing that it doesn't need.
 */
export function glyph(outline: string, form: Form) {
  const {box, paints = 'path', fallback, evenOdd, style, top} = form
  const onRoot = paints.startsWith('root')
  const onPath = paints !== 'root'

  return ({width, color}: GlyphProps): ReactElement<SvgProps> => {
    const paint = (form.neverEmpty ? color || fallback : (color ?? fallback)) as
      | string
      | undefined
    const root: RootProps = {}
    if (onRoot) root.fill = paint
    else if (paints === 'path') root.fill = 'none'
    if (style) root.style = style
    if (top) root.viewBox = `0 ${top} ${box[0]} ${box[1]}`
    return drawing(
      {width, box, ...root},
      <Path
        d={outline}
        {...(onPath && {fill: paint})}
        {...(evenOdd && EVEN_ODD)}
      />,
    )
  }
}

/** Layers with colours of their own, the lowest first. */
export function badge(box: Box, layers: readonly [d: string, fill: string][]) {
  return ({width}: {width: number}): ReactElement<SvgProps> =>
    drawing(
      {width, box, fill: 'none'},
      ...layers.map(([d, fill]) => <Path key={d} d={d} fill={fill} />),
    )
}
