/*
 * Tries the invitation rule around its time limits and with each reason to refuse.
 */
import {isDepositInvitationDue} from './depositInvitation'

const ago = (minutes: number) =>
  new Date(Date.now() - minutes * 60_000).toISOString()
const DAY = 24 * 60

test.each([
  ['an hour after the tour', {}, true],
  ['59 minutes after it', {shownTour: ago(59)}, false],
  ['without a tour', {shownTour: null}, false],
  ['who has deposited', {hasDeposited: true}, false],
  ['of whom nothing is known yet', {hasDeposited: null}, false],
  ['asked two days ago', {askedDeposit: ago(2 * DAY)}, false],
  ['asked three days ago', {askedDeposit: ago(3 * DAY)}, true],
])('a player %s', (_, player, isDue) => {
  // Due as it stands, with the tour exactly 60 minutes old, so every refused case owes its false
  // to the one field it overrides.
  const invited = {
    hasDeposited: false,
    shownTour: ago(60),
    askedDeposit: null,
    intervalDays: 3,
  }
  expect(isDepositInvitationDue({...invited, ...player})).toBe(isDue)
})
