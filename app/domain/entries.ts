/*
 * Reads balances, scores and winnings out of stored entries. The two `extract…From…` methods for a
 * single entry pick it with `isIn` and hand it to `getScoringData`, which falls back to the
 * contest's starting balance when nothing has been scored. The other methods index whole lists by
 * user or name the entry types to ask for.
 */
import {ENUMS} from '@services/shared/enums'
import type {
  EntryScoring,
  GolfContest,
  GolfEntry,
} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import keyBy from 'lodash/keyBy'
import {getDefaultBalance} from './startingBalance'

type EntryType = NonNullable<GolfEntry['type']>
type Winnings = NonNullable<GolfEntry['winnings']>

/** Amounts in cents; an entry without scoring has only its balance. */
export type ScoringData = EntryScoring & {
  entryId?: string
  groupIds?: string[]
  /** Within the asked group, else the amount over all groups. */
  winnings?: number | NonNullable<Winnings['winningsByGroup']>[string]
}

/** In cents. */
export type ActiveEntryScores = {
  userId?: string
  currentScore?: number
  toWin?: number
  toLose?: number
  winnings?: Winnings
}

type Asked = {
  type: EntryType
  groupId: string
  contest: GolfContest | undefined
}

/**
 * Anything that isn't an array counts as no entries, so the methods built on it return an empty
 * record then.
 */
const listOf = (entries: unknown): GolfEntry[] =>
  Array.isArray(entries) ? entries : []

/**
 * A league has an entry for each contest, and several are stored. The balance
 * and the wagers of another contest's entry must not pass for this one's.
 */
const isIn = (entry: GolfEntry, {type, groupId, contest}: Asked): boolean =>
  entry.type === type &&
  !!entry.groupIds?.includes(groupId) &&
  (!entry.contestId || !contest || entry.contestId === contest._id)

export const EntryUtils = {
  // If a user has several entries in the list, the last one stays, since `keyBy` overwrites
  // earlier ones. The caller has to narrow the list to one contest and type first.
  entriesByUserId: (entries: unknown): Record<string, GolfEntry> =>
    keyBy(listOf(entries), 'userId'),

  // Has the same rule for duplicates as `entriesByUserId`. Fields that an entry lacks stay
  // undefined and are not turned into 0, so a missing score can be told from a score of 0.
  extractScoresForActiveEntries(
    entries: unknown,
  ): Record<string, ActiveEntryScores> {
    const scores = listOf(entries).map(({userId, scoring, winnings}) => ({
      userId,
      currentScore: scoring?.score,
      toWin: scoring?.maxFutureGain,
      toLose: scoring?.maxFutureLoss,
      winnings,
    }))
    return keyBy(scores, 'userId')
  },

  getEntryTypes: (withWagering: boolean): EntryType[] =>
    withWagering
      ? [ENUMS.entryTypes.subContest, ENUMS.entryTypes.wagering]
      : [ENUMS.entryTypes.subContest],

  getScoringData({
    entry,
    contest,
    type,
    groupId,
  }: {
    entry: GolfEntry | undefined
    contest: GolfContest | undefined
    type: EntryType
    groupId?: string
  }): ScoringData {
    const entryId = entry?._id
    const scoring = entry?.scoring
    // A missing entry, missing scoring and an empty scoring object are treated alike. `entryId` is
    // still passed on, so an entry without scores can be told from no entry at all.
    if (!entry || !scoring || isEmpty(scoring)) {
      return {entryId, balance: getDefaultBalance({contest, entryType: type})}
    }
    // The kind of `winnings` depends on `groupId`: with one it is that group's record, or
    // undefined if there is none; without one it is the overall amount, with 0 for a missing one.
    return {
      balance: scoring.balance,
      score: scoring.score,
      groupIds: entry.groupIds,
      maxPossibleScore: scoring.maxPossibleScore,
      questionScores: scoring.questionScores,
      maxFutureGain: scoring.maxFutureGain,
      maxFutureLoss: scoring.maxFutureLoss,
      winnings: groupId
        ? entry.winnings?.winningsByGroup?.[groupId]
        : (entry.winnings?.winnings ?? 0),
      entryId,
    }
  },

  /** Of anybody's entries, the user's one in the group. */
  extractMatchupDataFromEntry({
    userId,
    entries,
    ...asked
  }: Asked & {
    userId: string | null | undefined
    entries: Readonly<Record<string, GolfEntry>>
  }): ScoringData {
    const entry = Object.values(entries).find(
      candidate => candidate.userId === userId && isIn(candidate, asked),
    )
    // `asked` carries the group along, so the winnings are those within it. If no entry matched,
    // the result is the starting balance with an undefined `entryId`.
    return EntryUtils.getScoringData({entry, ...asked})
  },

  extractBalanceDataFromMyEntries({
    entries,
    ...asked
  }: Asked & {entries: readonly GolfEntry[] | undefined}): ScoringData {
    // No user is compared here, so the list must hold one user's entries; with others mixed in,
    // the first match could be a rival's.
    const entry = entries?.find(candidate => isIn(candidate, asked))
    return EntryUtils.getScoringData({entry, ...asked})
  },
}
