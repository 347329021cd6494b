/*
 * Draws the logo of a product in the given width and colour, and nothing for a product that has
 * none here.
 */
import {Products} from '@dfs/enums/products'
import {OstrelStacked, VaskLogoSVG} from '@dfs/icons/brand'

export function ProductLogos({
  product,
  width,
  color,
}: {
  product: string
  width: number
  color: string
}) {
  if (product === Products.ostrel) {
    return <OstrelStacked width={width} color={color} />
  }
  if (product === Products.vask_dfs) {
    return <VaskLogoSVG width={width} color={color} />
  }
  return null
}
