/*
 * Builds the golfers of the local season and shapes them as records for the app. Names from the
 * fantasy league come first and a fixed list follows; the position in that order decides how
 * strong a golfer is.
 */
import {LEAGUES} from '../../fantasy/season/leagues'

export type Golfer = {
  id: string
  firstName: string
  lastName: string
  /** Strokes to par on an ordinary day. */
  form: number
}

/** Behind those whom the fantasy games know too; the best come first. */
const MORE: [string, string][] = [
  ['Tomas', 'Eriksen'],
  ['Jonty', 'Hargreave'],
  ['Diego', 'Santillan'],
  ['Wyatt', 'Calloway'],
  ['Min-jae', 'Seo'],
  ['Hugo', 'Delacourt'],
  ['Patrick', 'Ravenhill'],
  ['Luis', 'Montalvo'],
  ['Cameron', 'Braithwaite'],
  ['Erik', 'Sundqvist'],
  ['Grady', 'Holloway'],
  ['Shota', 'Kurihara'],
  ['Rory', 'Tennant'],
  ['Beau', 'Whitcombe'],
  ['Marco', 'Bellandi'],
  ['Kofi', 'Asante'],
  ['Dylan', 'Prescott'],
  ['Neil', 'Abernethy'],
]

export function makeGolfers(): Map<string, Golfer> {
  const known = LEAGUES.pga?.athletes ?? []
  const names = [...known.map(([first, last]) => [first, last]), ...MORE]
  // A lower form is better, and it rises evenly from -3 to just below 1: of 20 names, index 0 gets
  // -3, index 10 gets -1 and index 19 gets 0.8.
  const golfers = names.map(([firstName = '', lastName = ''], index) => ({
    id: `pga-${lastName.toLowerCase().replace(/\W/g, '')}`,
    firstName,
    lastName,
    form: -3 + (4 * index) / names.length,
  }))
  // Ids come from the last name alone, so a later golfer with the same last name would replace the
  // earlier one.
  return new Map(golfers.map(golfer => [golfer.id, golfer]))
}

export const fullName = ({firstName, lastName}: Golfer) =>
  `${firstName} ${lastName}`

export const golferRecord = (golfer: Golfer) => ({
  _id: golfer.id,
  firstName: golfer.firstName,
  lastName: golfer.lastName,
  fullName: fullName(golfer),
  abbreviatedName: `${golfer.firstName.slice(0, 1)}. ${golfer.lastName}`,
  imageHandle: golfer.id,
  imagePath: `/golfers/${golfer.id}.png`,
  extendedFields: {
    firstName: golfer.firstName,
    lastName: golfer.lastName,
  },
})
