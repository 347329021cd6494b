/**
 * In milliseconds; 0 means now. A time that lies too far ahead was noted while the
 * device's clock was wrong.
 */
export function untilRefresh(
  lastUpdated: string | null | undefined,
  interval: number,
): number {
  const passed = Date.now() - Date.parse(lastUpdated ?? '')
  const isKnown = passed > -interval && passed < interval
  return isKnown ? interval - passed : 0
}
