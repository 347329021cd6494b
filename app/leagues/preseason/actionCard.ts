import {Colors} from '@app/theme/Colors'
import {panel} from '@app/theme/look'
import {StyleSheet} from 'react-native'

/** The one thing to do in a gathering league. */
export const actionCard = StyleSheet.create({
  card: {
    ...panel.card,
    alignItems: 'center',
    backgroundColor: Colors.darkBlue,
    borderColor: Colors.darkBlue,
    gap: 4,
    justifyContent: 'center',
    minHeight: 80,
  },
  text: {color: Colors.white, textAlign: 'center'},
})
