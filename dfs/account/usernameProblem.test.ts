/*
 * Checks the text key for each verdict; the taken name fails on both flags, so it pins which one
 * is looked at first.
 */
import {usernameProblem} from './usernameProblem'

test.each([
  ['free', {exists: false, valid: true}, undefined],
  [
    'taken, which the server calls invalid too',
    {exists: true, valid: false},
    'usernameExists',
  ],
  ['not allowed', {exists: false, valid: false}, 'invalidUsernameLong'],
])('a name that is %s', (_, verdict, problem) => {
  expect(usernameProblem(verdict)).toBe(problem)
})
