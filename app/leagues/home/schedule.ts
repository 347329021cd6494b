import type {ContestSchedule} from '@services/shared/records'

/** The contests of every season part, in their order. */
export const scheduledIds = (schedule: ContestSchedule | undefined): string[] =>
  Object.values(schedule ?? {})
    .flat()
    .filter(id => typeof id === 'string')

export const finalOf = (
  schedule: ContestSchedule | undefined,
): string | undefined => schedule?.playoffSchedule?.at(-1)
