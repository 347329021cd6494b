/*
 * Draws a big choice for each schedule option, keyed by its label, so the labels must differ.
 */
import {BigChoice} from './BigChoice'

type ScheduleOption = {
  label: string
  subLabel?: string
  onPress: () => void
}

export function LeagueScheduleOptions({
  scheduleOptions,
}: {
  scheduleOptions: readonly ScheduleOption[]
}) {
  return scheduleOptions.map(option => (
    <BigChoice key={option.label} {...option} />
  ))
}
