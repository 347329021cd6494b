import * as Font from 'expo-font'
import mapValues from 'lodash/mapValues'
import {families} from './families'

/**
 * Makes the families known to text styles. A phone never redraws text for a
 * font that comes later, so wait for this before the first screen. "SFPro" has
 * no file: phones draw names that they don't know in the system's own font.
 */
export function loadFonts(): Promise<void> {
  return Font.loadAsync(mapValues(families, family => family.file))
}
