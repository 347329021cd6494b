/*
 * Turns AngleDown by half a circle, handing it the caller's props unchanged.
 */
import {View} from 'react-native'
import type {GlyphProps} from './drawing'
import {AngleDown} from './interface'

export const AngleUp = (props: GlyphProps) => (
  <View style={{transform: [{rotate: '180deg'}]}}>
    <AngleDown {...props} />
  </View>
)
