/*
 * Styles for the how-to-play screens and the empty contest pages, with one product's background
 * colours laid over the defaults. The pages leave a bottom margin of scaledWidth(30), and the dots
 * hang scaledWidth(17.5) below their container, which puts them in that margin.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'

export const {styles} = combineStyles({
  defaultStyles: {
    primer: {flex: 1, backgroundColor: COLORS.BASE_SURFACE},
    pages: {
      flex: 1,
      width: '100%',
      marginTop: scaledWidth(15),
      marginBottom: scaledWidth(30),
    },
    page: {width: wp(90), height: '100%'},
    dots: {position: 'absolute', bottom: -scaledWidth(17.5)},
    modal: {flex: 1, backgroundColor: COLORS.BASE_SURFACE},
    picture: {flex: 1, padding: scaledWidth(16)},
    shell: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
  },
  appStyles: {
    [Products.ostrel]: {
      primer: {backgroundColor: COLORS.BASE_BACKGROUND},
      shell: {backgroundColor: COLORS.BASE_BACKGROUND},
    },
  },
})
