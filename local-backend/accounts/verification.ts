/*
 * Records three things about a player: a verified identity, a first location and a period of
 * self-exclusion. The identity route reads the person, has `isKnown` decide and counts failures on
 * the account's `verification`. The exclusion is stored as an end date, which the sessions route
 * compares with the clock.
 */
import * as v from 'valibot'
import type {Area} from '../Backend'
import {ownerOf, playerOf} from '../http/bearer'
import {Refusal} from '../http/Refusal'
import {read} from '../http/read'

/**
 * Takes 7 as well as "7"; "7.5" and "abc" fail at the integer step, the latter because it turns
 * into NaN.
 */
const WholeNumber = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform(Number),
  v.integer(),
)

const Identity = v.object({
  firstName: v.pipe(v.string(), v.minLength(1)),
  lastName: v.pipe(v.string(), v.minLength(1)),
  address: v.pipe(v.string(), v.minLength(1)),
  city: v.pipe(v.string(), v.minLength(1)),
  state: v.pipe(v.string(), v.length(2)),
  zip: v.pipe(v.string(), v.regex(/^\d{5}$/)),
  dobDay: WholeNumber,
  dobMonth: WholeNumber,
  dobYear: WholeNumber,
  ssnLast4: v.nullish(v.string()),
})

const MINIMUM_AGE = 18

type BirthDate = {dobDay: number; dobMonth: number; dobYear: number}

/**
 * On 15 June 2024, someone born on 15 June 2006 is 18, and someone born a day later is 18 - 1 =
 * 17.
 */
function ageOn(today: Date, {dobDay, dobMonth, dobYear}: BirthDate): number {
  const month = today.getMonth() + 1
  const hadBirthday =
    month > dobMonth || (month === dobMonth && today.getDate() >= dobDay)
  return today.getFullYear() - dobYear - (hadBirthday ? 0 : 1)
}

/**
 * The stand-in for the identity bureau: it knows everybody of age, except that
 * it finds people named "Unknown" only by the end of their social security
 * number, and people named "Nobody" never.
 */
function isKnown(
  today: Date,
  person: BirthDate & {lastName: string; ssnLast4?: string | null},
): boolean {
  const name = person.lastName.trim().toLowerCase()
  if (name === 'nobody') return false
  // Any digits will do, as they are not compared with anything; the age still counts afterwards.
  if (name === 'unknown' && !person.ssnLast4) return false
  return ageOn(today, person) >= MINIMUM_AGE
}

/** In years. */
const SelfExclusion = v.object({limit: v.picklist([1, 2, 3])})

export const verification: Area = (app, backend) => {
  app.post('/api/v1/users/:userId/verification', async request => {
    const {verification} = ownerOf(backend, request)
    const person = read(Identity, request.body)
    // The body is read before this, so a malformed one costs no attempt.
    if (verification.attemptsRemaining <= 0) {
      throw new Refusal(400, 'usr.73', 'No attempts left')
    }
    verification.hasAttemptedToVerify = true
    if (isKnown(backend.now(), person)) {
      verification.verified = true
      return {verified: true}
    }
    // With two attempts left a failure leaves one and answers usr.74; the next leaves none and
    // answers usr.73 at once.
    verification.attemptsRemaining -= 1
    throw verification.attemptsRemaining > 0
      ? new Refusal(400, 'usr.74', 'Identity not found')
      : new Refusal(400, 'usr.73', 'No attempts left')
  })

  app.post('/api/v1/users/initial-location', async request => {
    const player = playerOf(backend, request)
    if (!request.headers.xpoint) {
      throw new Refusal(400, 'usr.27', 'No location')
    }
    if (player.hasInitialLocation) {
      throw new Refusal(400, 'usr.85', 'The location is already known')
    }
    player.hasInitialLocation = true
    return {}
  })

  app.post('/api/v1/users/self-exclude', async request => {
    const player = playerOf(backend, request)
    const {limit: years} = read(SelfExclusion, request.body)
    const end = backend.now()
    // A day that the target year lacks rolls over: 29 February 2024 plus one year is 1 March 2025.
    end.setFullYear(end.getFullYear() + years)
    player.excludedUntil = end
    return {}
  })
}
