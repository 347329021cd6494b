/*
 * Checks which credentials a form and an invite lead to: the invite wins over a provider, and a
 * provider over a password.
 */
import {chooseAuthentication} from './signUpRequest'

const typed = {emailAddress: 'a@b.co', password: 'secret'}
const google = {type: 'google', providerToken: 'g1', emailAddress: 'g@b.co'}

// In the third row `typed` replaces Google's address, but `type` stays 'google', so the password
// goes unused.
test.each([
  ['by e-mail', typed, null, 'password', {email: 'a@b.co', password: 'secret'}],
  ['by Google', google, null, 'google', {providerToken: 'g1'}],
  [
    'by Google, then a password was typed',
    {...google, ...typed},
    null,
    'google',
    {providerToken: 'g1'},
  ],
  ['invited', typed, 'i1', 'invite', {inviteId: 'i1', password: 'secret'}],
  ['invited, by Google', google, 'i1', 'invite', {inviteId: 'i1'}],
])('a new account %s', (_, form, inviteId, type, credentials) => {
  expect(chooseAuthentication(form, inviteId)).toEqual({type, credentials})
})
