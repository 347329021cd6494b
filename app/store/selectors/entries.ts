/*
 * Picks entries out of the store by id, type, player or group. The store holds other players'
 * entries beside the signed-in player's, so reads meant for that player compare the user id. Reads
 * by group share one index, which is built again whenever the entries change, and the selectors
 * for a single group start from its part of that index.
 */
import {EntryUtils} from '@app/domain/entries'
import {createSelector} from '@reduxjs/toolkit'
import {ENUMS} from '@services/shared/enums'
import type {GolfEntry} from '@services/shared/records'
import type {GolfRootState} from '../rootReducer'
import {selectContests, selectCurrentContest} from './contests'
import {selectCurrentLeagueId} from './leagues'
import {NO_FIELDS, type Selector, storedOf} from './state'
import {selectUserId} from './user'

const {subContest, wagering} = ENUMS.entryTypes

type EntryType = NonNullable<GolfEntry['type']>

export const selectEntries = (state: GolfRootState) => state.entries

const entriesWhere = (isWanted: (entry: GolfEntry) => boolean) =>
  createSelector([selectEntries], entries =>
    Object.values(entries).filter(isWanted),
  )

type EntriesById = Record<string, GolfEntry>

// Everybody's entries of a season are many, and each league's row asks for its own.
const entriesByGroup = createSelector([selectEntries], entries => {
  // An entry appears under each of its groups: with groupIds ['a', 'b'] the same object is in
  // byGroup.a and byGroup.b. One without groups is in none.
  const byGroup: Record<string, EntriesById> = {}
  for (const entry of Object.values(entries)) {
    for (const groupId of entry.groupIds ?? []) {
      byGroup[groupId] ??= {}
      // Keyed by id, so a group listed twice still holds the entry once.
      byGroup[groupId][entry._id] = entry
    }
  }
  return byGroup
})

/**
 * Gives the shared empty object when the group is missing or has no entries, so selectors built on
 * it don't run again for nothing.
 */
const entriesOfGroup = (
  state: GolfRootState,
  groupId: string | undefined,
): EntriesById => entriesByGroup(state)[groupId ?? ''] ?? NO_FIELDS

export const selectEntriesById = (ids: readonly string[] | undefined) =>
  createSelector([selectEntries], entries => storedOf(entries, ids))

export const selectEntriesByType = (type: EntryType) =>
  entriesWhere(entry => entry.type === type)

export const selectEntriesByUserId = (userId: string) =>
  entriesWhere(entry => entry.userId === userId)

/** The player's own; the store holds the others' too. */
export const selectSubContestEntryByGroupId =
  (groupId: string | undefined): Selector<GolfEntry | undefined> =>
  state => {
    // An entry that names no user counts as the player's own, through the default below.
    const me = selectUserId(state)
    return Object.values(entriesOfGroup(state, groupId)).find(
      ({type, userId = me}) => type === subContest && userId === me,
    )
  }

/** In the current league when no group is given. */
export const selectRoyaleEntry = (
  state: GolfRootState,
  groupId?: string,
): GolfEntry | undefined =>
  selectSubContestEntryByGroupId(groupId || selectCurrentLeagueId(state))(state)

/**
 * The figures of a player's entry in a group. Whatever isn't given is the
 * signed-in player, the current league, the current contest.
 */
export const selectWageringFields = (
  type: EntryType,
  userId?: string,
  groupId?: string,
  contestId?: string,
) =>
  createSelector(
    [
      state => entriesOfGroup(state, groupId || selectCurrentLeagueId(state)),
      state =>
        selectContests(state)[contestId ?? ''] ?? selectCurrentContest(state),
      state => userId || selectUserId(state),
      state => groupId || selectCurrentLeagueId(state),
    ],
    (entries, contest, user, group) =>
      EntryUtils.extractMatchupDataFromEntry({
        userId: user,
        type,
        groupId: group ?? '',
        entries,
        contest,
      }),
  )

/**
 * An empty or absent `userIds` gives no entries. An undefined among them matches entries without a
 * `userId`.
 */
export const selectWageringEntriesForMatchupUsers = ({
  userIds = [],
  groupId,
}: {
  userIds?: readonly (string | undefined)[]
  groupId: string
}) =>
  createSelector([selectUserWageringEntriesByGroup(groupId)], entries =>
    entries.filter(({userId}) => userIds.includes(userId)),
  )

/**
 * Despite the name it isn't limited to one user: it gives the wagering entries of everybody in the
 * group.
 */
export const selectUserWageringEntriesByGroup = (groupId: string) =>
  createSelector([state => entriesOfGroup(state, groupId)], entries =>
    Object.values(entries).filter(({type}) => type === wagering),
  )

/** Of anybody's entries. */
export const selectAnsweredQuestionIds = createSelector(
  [selectEntries],
  entries =>
    new Set(
      Object.values(entries).flatMap(({scoring}) =>
        Object.keys(scoring?.questionScores ?? {}),
      ),
    ),
)
