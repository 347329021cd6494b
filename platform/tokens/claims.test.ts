/*
 * Checks that claims are read from both Base64 alphabets, that unreadable tokens give undefined
 * instead of throwing, and where exactly a token starts to count as ended.
 */
import {expiresSoon, readClaims} from './claims'

// Its text needs "-" and "_", and letters beyond ASCII.
const claims = {uid: 'u1', exp: 1_900_000_000, name: '???>>> Zoë 🏌'}
const bytes = Buffer.from(JSON.stringify(claims))

test.each([
  ['Base64url', `x.${bytes.toString('base64url')}.x`],
  ['padded Base64', `x.${bytes.toString('base64')}.x`],
  ['with its scheme', `bearer x.${bytes.toString('base64url')}`],
])('a token in %s is read', (_, token) => {
  expect(readClaims(token)).toEqual(claims)
})

test.each([
  ['nothing', undefined],
  ['one part', 'token'],
  ['other characters', 'x.a*b.x'],
  ['no JSON', `x.${Buffer.from('no').toString('base64url')}.x`],
  ['no record', `x.${Buffer.from('7').toString('base64url')}.x`],
])('%s says nothing', (_, token) => {
  expect(readClaims(token)).toBeUndefined()
})

/**
 * Without exp, JSON.stringify leaves the field out, so the claims are an empty record.
 */
const ending = (exp?: number) =>
  `x.${Buffer.from(JSON.stringify({exp})).toString('base64url')}.x`
const NOW = 1_800_000_000

test.each([
  ['in a minute', ending(NOW + 60), false],
  ['in less than a minute', ending(NOW + 59), true],
  ['never', ending(), false],
  ['at zero, which is never', ending(0), false],
  ['nobody can read when', 'x.%%%.x', true],
  ['without being there', undefined, true],
])('a token that ends %s', (_, token, hasEnded) => {
  // NOW is in seconds, the option in milliseconds. With the margin of 60 seconds, an end at NOW +
  // 60 is just reached and not passed, hence false; NOW + 59 is passed.
  expect(expiresSoon(token, {now: NOW * 1000})).toBe(hasEnded)
})
