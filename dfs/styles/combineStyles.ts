import {productId} from '@dfs/enums/productId'
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import {mergeDeep} from './mergeDeep'

type AnyStyle = ViewStyle | TextStyle | ImageStyle

/** The sheet of the running edition: the defaults with that edition's overrides. */
export function combineStyles<T extends Record<string, AnyStyle>>({
  defaultStyles,
  appStyles,
}: {
  defaultStyles: T
  /** By product id. */
  appStyles?: {[product: string]: {[name: string]: AnyStyle} | undefined}
}): {styles: T} {
  const merged = mergeDeep(defaultStyles, appStyles?.[productId]) as T
  return {styles: StyleSheet.create(merged)}
}

type StyleList<S> = readonly StyleProp<S>[]

function asList<S>(style: StyleProp<S> | StyleList<S>): StyleList<S> {
  if (style === undefined || style === null) return []
  return Array.isArray(style)
    ? (style as StyleList<S>)
    : [style as StyleProp<S>]
}

/** One list, in which later styles win. */
export function mergeStyleProps<S>(
  first: StyleProp<S>,
  second?: StyleProp<S>,
): StyleProp<S>[] {
  return [...asList(first), ...asList(second)]
}
