import {EntryUtils} from '@app/domain/entries'
import {createSelector} from '@reduxjs/toolkit'
import {ENUMS} from '@services/shared/enums'
import type {GolfEntry} from '@services/shared/records'
import type {GolfRootState} from '../rootReducer'
import {selectContests, selectCurrentContest} from './contests'
import {selectCurrentLeagueId} from './leagues'
import {type Selector, storedOf} from './state'
import {selectUserId} from './user'

const {subContest, wagering} = ENUMS.entryTypes

type EntryType = NonNullable<GolfEntry['type']>

export const selectEntries = (state: GolfRootState) => state.entries

const entriesWhere = (isWanted: (entry: GolfEntry) => boolean) =>
  createSelector([selectEntries], entries =>
    Object.values(entries).filter(isWanted),
  )

const isOfType =
  (type: EntryType, groupId: string | undefined) =>
  (entry: GolfEntry): boolean =>
    entry.type === type && !!groupId && !!entry.groupIds?.includes(groupId)

export const selectEntriesById = (ids: readonly string[] | undefined) =>
  createSelector([selectEntries], entries => storedOf(entries, ids))

export const selectEntriesByType = (type: EntryType) =>
  entriesWhere(entry => entry.type === type)

export const selectEntriesByUserId = (userId: string) =>
  entriesWhere(entry => entry.userId === userId)

export const selectSubContestEntryByGroupId =
  (groupId: string | undefined): Selector<GolfEntry | undefined> =>
  state =>
    Object.values(state.entries).find(isOfType(subContest, groupId))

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
  userId?: string | null,
  groupId?: string,
  contestId?: string,
) =>
  createSelector(
    [
      selectEntries,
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

export const selectWageringEntriesForMatchupUsers = ({
  userIds = [],
  groupId,
}: {
  userIds?: readonly (string | undefined)[]
  groupId: string
}) => {
  const isInGroup = isOfType(wagering, groupId)
  return entriesWhere(
    entry => userIds.includes(entry.userId) && isInGroup(entry),
  )
}

export const selectUserWageringEntriesByGroup = (groupId: string) =>
  entriesWhere(isOfType(wagering, groupId))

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
