import {sentEntries} from './sentEntries'
import {settleEntry} from './settleEntry'
import {tellLateEnd} from './tellEntry'

/** Looks once at each of the player's entries without a known end, and tells of those that have one. */
export const followEntries = () =>
  sentEntries.eachInTurn(record =>
    settleEntry(record, {
      pauses: [0],
      isLate: true,
      tell: (result, told) => tellLateEnd(record, result, told),
    }),
  )
