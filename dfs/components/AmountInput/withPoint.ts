const OPEN_COMMA = /,(?=\d{0,2}(?!\d))/g

/**
 * Half the world's keyboards have a comma where others have the point, and some type it
 * between thousands: what stands behind it decides. Those that the field shows group
 * thousands.
 */
export function withPoint(
  typed: string,
  shown = '',
  /** Of the keys before, since not every field shows its cents as they were typed. */
  cents = '',
): {text: string; cents: string} {
  let same = 0
  while (same < typed.length && typed[same] === shown[same]) same += 1
  const goesOn = !!cents && same === shown.length
  const before = goesOn ? shown.replace(/\..*/, '') : typed.slice(0, same)
  const added = (goesOn ? cents : '') + typed.slice(same)
  return {
    text: before + added.replace(OPEN_COMMA, '.'),
    cents: /\.\d*|,\d{0,2}(?!\d)/.exec(added)?.[0] ?? '',
  }
}
