/*
 * Gives the contest screen and its leagues the full height, with another background colour for the
 * ostrel product.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'

export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    league: {flex: 1},
  },
  appStyles: {
    [Products.ostrel]: {screen: {backgroundColor: COLORS.BASE_BACKGROUND}},
  },
})
