import pluralize from 'pluralize'

pluralize.addSingularRule(/(birdie)s$/i, '$1')

/** The label is the plural; the value stands before it when inclusive. */
export function getStatLabel({
  value,
  label,
  inclusive = true,
}: {
  value: unknown
  label: string
  inclusive?: boolean
}): string {
  const text = value === 1 ? pluralize.singular(label) : label
  return inclusive ? `${value} ${text}` : text
}

/** The texts spell one statistic in another way than the server does. */
const TEXT_NAMES: Record<string, string> = {PLAYER_180S: 'PLAYER_180s'}

/** No screen uses it. @public */
export function getStatLabelKey({
  league,
  statName,
  type,
}: {
  league: string
  statName: string
  type: string
}): string {
  return `statNames.${league}.${TEXT_NAMES[statName] ?? statName}.${type}`
}
