/*
 * Maps an icon name to a picture, in one colour that depends on the product and is chosen once,
 * when the module loads.
 */
import {PressableIconTypes} from '@dfs/enums/interface'
import {Products} from '@dfs/enums/products'
import {FilterIcon} from '@dfs/icons/interface'
import {CommentIcon} from '@dfs/icons/menu'
import {InfoIcon} from '@dfs/icons/messages'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth, wp} from '@dfs/styles/size'

const COLOR = Product.select({
  [Products.ostrel]: COLORS.TERTIARY_TEXT,
  default: COLORS.PRIMARY_TEXT,
})

/** Only the picture of a top bar's button; every unnamed one shows an "i". */
export function PressableIcon({iconName}: {iconName?: PressableIconTypes}) {
  switch (iconName) {
    case PressableIconTypes.CONTACT_SUPPORT:
      return <CommentIcon width={wp(6.5)} color={COLOR} />
    case PressableIconTypes.SETTINGS:
      // This icon takes its colour as `fill`, unlike the other two, which take `color`.
      return <FilterIcon width={scaledWidth(18)} fill={COLOR} />
    // Catches a missing name as well as one without a case of its own.
    default:
      return <InfoIcon width={wp(5)} color={COLOR} />
  }
}
