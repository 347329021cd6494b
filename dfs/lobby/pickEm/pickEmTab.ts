import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'

/** The place of the pick'em tab among the section's tabs. */
export const PICK_EM_TAB = Product.select({[Products.ostrel]: 1, default: 0})
