import {accountByEmail} from '../accounts/accountsWorld'
import type {Backend} from '../Backend'
import {addResolvedQuestions} from '../fantasy/contests/resolved'
import {finishEntries, finishFreeContests} from '../fantasy/entries/finish'

const change = (backend: Backend, changes: Record<string, unknown>) =>
  backend.world.configuration.changes.push(changes)

/** Situations that take more than one change of the world to set up. */
export const scenarios: Record<string, (backend: Backend) => void> = {
  /** Every build is too old for either side. */
  tooOldBuild: backend =>
    change(backend, {
      defaults: {
        minimumVersions: {
          app: 1_000_000,
          platformSpecific: {
            android: 1_000_000,
            ios: 1_000_000,
            web: 1_000_000,
          },
        },
      },
    }),

  /** The fantasy side refuses to start on this document. */
  withoutWalletUrl: backend =>
    change(backend, {defaults: {urls: {wallet: null}}}),

  /** All running fantasy entries end; winners are paid. */
  entriesWin: backend => finishEntries(backend, 'win'),
  entriesLose: backend => finishEntries(backend, 'lose'),
  /** The free contests are over. */
  freeContestsEnd: finishFreeContests,

  /** Yesterday's results wait for an administrator. */
  resultsToVerify: backend =>
    addResolvedQuestions(backend.world.fantasy.contests),

  /** The next identity check that fails is the last. */
  lastIdentityAttempt: backend => {
    const rookie = accountByEmail(backend.world.accounts, 'rookie@pelto.test')
    if (rookie) rookie.verification.attemptsRemaining = 1
  },
}
