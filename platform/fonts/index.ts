import {Asset} from 'expo-asset'
import * as Font from 'expo-font'
import mapValues from 'lodash/mapValues'
import memoize from 'lodash/memoize'
import {families} from './families'

/** Named by its number alone, a file of two families would be written by both at once. */
const assetOf = memoize((file: number) => Asset.fromModule(file))

/**
 * Makes the families known to text styles. A phone never redraws text for a
 * font that comes later, so wait for this before the first screen. "SFPro" has
 * no file: phones draw names that they don't know in the system's own font.
 */
export function loadFonts(): Promise<void> {
  return Font.loadAsync(mapValues(families, ({file}) => assetOf(file)))
}
