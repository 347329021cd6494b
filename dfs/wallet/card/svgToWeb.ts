/*
 * Turns the element that an icon's function returns into SVG text by reading its props, without
 * rendering anything, so that a web page can show the app's icons.
 */
import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react'
import {Path, type SvgProps} from 'react-native-svg'
import {escaped} from '../escaped'

const attribute = ([name, value]: [string, unknown]) =>
  `${name}="${escaped(value)}"`

/**
 * A prop that was left out must not become an attribute; 0 and empty text still do.
 */
const isKnown = ([, value]: [string, unknown]) =>
  value !== undefined && value !== null

/** An icon as markup. It takes a drawing of plain paths, as an icon's function returns it. */
export function svgToWeb({
  props: {height, width, fill, viewBox, children},
}: ReactElement<SvgProps & {children?: ReactNode}>): string {
  const frame = Object.entries({height, width, fill, viewBox})
    .filter(isKnown)
    .map(attribute)
    .join(' ')
  // Only direct Path children count; one inside a group would be left out.
  const paths = Children.toArray(children)
    .filter(child => isValidElement<object>(child) && child.type === Path)
    .map(child => {
      const {props} = child as ReactElement<object>
      const outline = Object.entries(props).filter(isKnown).map(attribute)
      return `<path ${outline.join(' ')}/>`
    })
  return `<svg ${frame}>${paths.join('\n')}</svg>`
}
