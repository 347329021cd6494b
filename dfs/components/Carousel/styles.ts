/*
 * Styles shared by the carousel and its dots. `box-none` lets touches beside the dots through to
 * the pages below.
 */
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'

export const {styles} = combineStyles({
  defaultStyles: {
    container: {width: wp(100)},
    item: {alignItems: 'center', justifyContent: 'center'},
    indicators: {position: 'absolute', bottom: 0, pointerEvents: 'box-none'},
    dots: {
      width: wp(100),
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'box-none',
    },
    row: {flexDirection: 'row'},
  },
})
