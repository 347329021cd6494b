/*
 * Joins the account routes into one area by calling each smaller area with the same app and
 * backend. They therefore work on one shared world, and a new group of routes needs a place in the
 * list.
 */
import type {Area} from '../Backend'
import {availability} from './availability'
import {invites} from './invites'
import {passwordReset} from './passwordReset'
import {phones} from './phones'
import {pictures} from './pictures'
import {sessions} from './sessions'
import {signUps} from './signUp'
import {users} from './users'
import {verification} from './verification'

/** Who plays: accounts, sessions, and everything a player tells about themselves. */
export const accounts: Area = (app, backend) => {
  const areas = [
    sessions,
    signUps,
    availability,
    passwordReset,
    phones,
    users,
    verification,
    pictures,
    invites,
  ]
  for (const area of areas) area(app, backend)
}
