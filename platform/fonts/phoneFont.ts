import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {families} from './families'

/** From here on a weight counts as bold, as it does in a browser. */
const BOLD = 600

/**
 * A phone has one file for each family, and Android leaves even that aside for bold text.
 * So such text names the bold file's family and no weight.
 */
export function phoneFont(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const {fontFamily, fontWeight} = StyleSheet.flatten(style) ?? {}
  const family = families[fontFamily ?? '']
  if (!family || !fontWeight) return style
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= BOLD
  return [
    style,
    {fontFamily: (isBold && family.bold) || fontFamily, fontWeight: 'normal'},
  ]
}
