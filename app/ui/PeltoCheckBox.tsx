/*
 * Draws a round check box from three layers: a clipping circle, a filled disc and a bordered ring
 * that holds the check mark. It has no state and no handler, so the parent must change `value`.
 */
import {Palette} from '@app/theme/Palette'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Check} from './Check'

const colors = Palette.leagues.checkbox

type PeltoCheckBoxProps = {
  /** Checked only when it is exactly true. */
  value?: unknown
  /**
   * Each one is applied last on its layer, so a `borderColor` in `foreground` also replaces the
   * checked colour.
   */
  styles?: {
    container?: StyleProp<ViewStyle>
    background?: StyleProp<ViewStyle>
    foreground?: StyleProp<ViewStyle>
  }
}

/** Takes no press: the button around it does. */
export function PeltoCheckBox({value, styles: given}: PeltoCheckBoxProps) {
  // Truthy values do not count: 1 or "true" leaves the box unchecked.
  const isChecked = value === true
  const borderColor = isChecked ? colors.checked : colors.unchecked
  return (
    <View style={[styles.circle, given?.container]}>
      <View style={[styles.disc, given?.background]} />
      <View style={[styles.ring, {borderColor}, given?.foreground]}>
        {isChecked && <Check width={18} height={18} />}
      </View>
    </View>
  )
}

/**
 * The disc and the ring are both stretched over the circle, so a new size set on `container`
 * carries over to them, but not to the mark, which stays at 18.
 */
const styles = StyleSheet.create({
  circle: {width: 30, height: 30, borderRadius: 15, overflow: 'hidden'},
  disc: {...StyleSheet.absoluteFill, backgroundColor: colors.backgroundColor},
  ring: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 1,
  },
})
