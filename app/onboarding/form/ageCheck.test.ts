/*
 * Runs ageProblem on pairs of a birth date and a current day: missing parts, dates that don't
 * exist and the days around the eighteenth birthday.
 */
import {ageProblem} from './ageCheck'

/**
 * One minute to midnight shows that the hour doesn't count, since the birthday starts at 0:00.
 */
const on = (date: string) => {
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number)
  return new Date(year, month - 1, day, 23, 59)
}

// 2026 has no 29 February, so Date moves that birthday to 1 March: on 28 February the player is
// still 17.
test.each([
  ['1990-5-', '2026-5-14', 'incomplete'],
  ['-5-1', '2026-5-14', 'incomplete'],
  ['1990-4-31', '2026-5-14', 'noSuchDate'],
  ['2023-2-29', '2026-5-14', 'noSuchDate'],
  ['2004-2-29', '2026-5-14', undefined],
  ['2008-5-14', '2026-5-14', undefined],
  ['2008-5-15', '2026-5-14', 'tooYoung'],
  ['2008-6-1', '2026-5-14', 'tooYoung'],
  ['2008-4-30', '2026-5-14', undefined],
  ['2008-2-29', '2026-2-28', 'tooYoung'],
  ['2008-2-29', '2026-3-1', undefined],
])('born %s, on %s: %s', (born, today, problem) => {
  const [year = '', month = '', day = ''] = born.split('-')
  expect(ageProblem({month, day, year}, on(today))).toBe(problem)
})
