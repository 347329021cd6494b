import {productId} from '@dfs/enums/productId'
import type {Products} from '@dfs/enums/products'
import type {ReactNode} from 'react'

type Props = {
  /** What an edition shows in place of the children. */
  overrides?: {[product in Products]?: ReactNode}
  children?: ReactNode
}

export function ProductSelect({overrides, children}: Props) {
  return <>{overrides?.[productId as Products] ?? children}</>
}
