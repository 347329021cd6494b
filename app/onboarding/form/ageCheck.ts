const MINIMUM_AGE = 18

/** As chosen: numbers as texts, and empty while nothing is. */
export type DateOfBirth = {month: string; day: string; year: string}

export type AgeProblem = 'incomplete' | 'noSuchDate' | 'tooYoung'

/** Why somebody born on that date may not play today, if they may not. */
export function ageProblem(
  chosen: DateOfBirth,
  today: Date,
): AgeProblem | undefined {
  if (!chosen.month || !chosen.day || !chosen.year) return 'incomplete'
  const month = Number(chosen.month) - 1
  const day = Number(chosen.day)
  const born = new Date(Number(chosen.year), month, day)
  if (born.getMonth() !== month || born.getDate() !== day) return 'noSuchDate'

  const birthday = new Date(today.getFullYear(), month, day)
  const isStillToCome = today < birthday
  const age = today.getFullYear() - born.getFullYear() - (isStillToCome ? 1 : 0)
  return age < MINIMUM_AGE ? 'tooYoung' : undefined
}
