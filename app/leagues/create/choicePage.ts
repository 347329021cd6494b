import {space, text} from '@app/theme/look'
import {StyleSheet} from 'react-native'

/** A screen of a few big choices. */
export const choicePage = StyleSheet.create({
  column: {
    gap: space.gap,
    padding: space.edge,
    paddingTop: space.edge * 2,
  },
  header: {...text.title, textAlign: 'center'},
})
