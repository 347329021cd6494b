/*
 * Styles for one limit section: a bordered block with a centred column that holds a title, a
 * description, a labelled picker and a save button.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The column sets the width of 311; the picker and the save button fill it with 100%, so resizing
 * the column resizes them too.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    section: {borderBottomWidth: 1, borderBottomColor: COLORS.BASE_BORDER},
    column: {
      width: scaledWidth(311),
      alignSelf: 'center',
      alignItems: 'flex-start',
      paddingVertical: scaledWidth(32),
    },
    title: {...Typography.TITLE, textAlign: 'left'},
    description: {
      ...Typography.PARAGRAPH,
      marginTop: scaledWidth(8),
      marginBottom: scaledWidth(24),
    },
    limitTitle: {
      ...Typography.LABEL,
      marginBottom: scaledWidth(8),
      color: COLORS.SECONDARY_TEXT,
    },
    picker: {
      ...Typography.INPUT,
      width: '100%',
      height: scaledWidth(48),
      marginBottom: scaledWidth(16),
      paddingHorizontal: scaledWidth(12),
      borderWidth: 0,
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    save: {width: '100%'},
  },
})
