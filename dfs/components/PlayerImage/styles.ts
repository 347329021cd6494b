/*
 * Styles for a player's picture and what lies over it: a clipped frame, absolute layers that fill
 * or pin to it, a strip of text along the bottom and a tag in the top left corner. The defaults
 * round the frame at the top left alone; ostrel has its own corners and a tag set slightly in from
 * the edge.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Shared by ostrel's frame and bar, so that their curves match.
 */
const CORNER = scaledWidth(8)

/**
 * Ostrel restates borderTopLeftRadius beside borderRadius because a single corner's radius wins
 * over the general one: without it the default 15 would stay at that corner.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    frame: {borderTopLeftRadius: scaledWidth(15), overflow: 'hidden'},
    bar: {
      flexDirection: 'row',
      borderTopLeftRadius: scaledWidth(15),
      overflow: 'hidden',
    },
    backing: {position: 'absolute', top: 0, right: 0},
    layer: {position: 'absolute', inset: 0, overflow: 'hidden'},
    content: {flex: 1, justifyContent: 'center'},
    bottomBar: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      height: scaledWidth(22),
      paddingHorizontal: scaledWidth(4),
      justifyContent: 'center',
      borderTopLeftRadius: scaledWidth(3),
      borderTopRightRadius: scaledWidth(3),
      backgroundColor: 'rgba(0,0,0, 0.8)',
    },
    bottomText: {
      ...Typography.BODY,
      fontSize: scaledWidth(14),
      textAlign: 'center',
      color: COLORS.TERTIARY_TEXT,
    },
    tag: {
      position: 'absolute',
      top: 0,
      left: 0,
      minWidth: scaledWidth(36),
      paddingHorizontal: scaledWidth(5),
      paddingVertical: scaledWidth(2),
      alignItems: 'center',
      borderBottomRightRadius: scaledWidth(5),
      backgroundColor: 'rgba(0,0,0, 0.8)',
    },
    tagText: {...Typography.LABEL, color: COLORS.TERTIARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      frame: {borderTopLeftRadius: CORNER, borderRadius: CORNER},
      bar: {borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER},
      tag: {
        top: scaledWidth(3),
        left: scaledWidth(3),
        minWidth: scaledWidth(32),
        borderBottomRightRadius: scaledWidth(5),
        borderRadius: scaledWidth(5),
        backgroundColor: 'rgba(0,0,0, 0.5)',
      },
    },
  },
})
