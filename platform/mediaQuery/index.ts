import {windowSize} from '@platform/screen'
import type {ImageStyle, TextStyle, ViewStyle} from 'react-native'

type AnyStyle = ViewStyle | TextStyle | ImageStyle
type Sheet = {[name: string]: AnyStyle}

const CONDITION =
  /\(\s*(min-|max-)?(aspect-ratio|device-height|device-width)\s*:\s*([\d.]+)\s*\)/g

/** Whether every condition of a query such as "@media (max-device-height: 640)" holds. */
export function matchesMedia(
  query: string,
  {width, height} = windowSize(),
): boolean {
  const measures: Record<string, number> = {
    // Bands are named after a phone's proportions, however it is held.
    'aspect-ratio': Math.max(width, height) / Math.min(width, height),
    'device-height': height,
    'device-width': width,
  }
  const conditions = [...query.matchAll(CONDITION)]
  return (
    conditions.length > 0 &&
    conditions.every(([, bound, measure, limit]) => {
      const actual = measures[measure ?? ''] ?? Number.NaN
      if (bound === 'min-') return actual >= Number(limit)
      if (bound === 'max-') return actual <= Number(limit)
      return actual === Number(limit)
    })
  )
}

export const MediaQueryStyleSheet = {
  /** The defaults with the blocks that suit this screen laid over them, decided once. */
  create<T extends Sheet>(
    defaults: T,
    overrides: {[query: string]: Sheet} = {},
  ): T {
    const sheet: Sheet = {...defaults}
    for (const [query, block] of Object.entries(overrides)) {
      if (!matchesMedia(query)) continue
      for (const [name, style] of Object.entries(block)) {
        sheet[name] = {...sheet[name], ...style}
      }
    }
    return sheet as T
  },
}
