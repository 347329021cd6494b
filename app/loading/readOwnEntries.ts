/*
 * Reads a player's entries of one contest and keeps them in the store by their id. The innermost
 * function only asks the manager, the thunk around it stores the entries and ends the wait for
 * them, and the outermost gives that thunk a key for the read helpers.
 */
import type {GolfThunk} from '@app/store'
import {entryNews} from '@app/store/news'
import {setEntries} from '@app/store/slices/entries'
import {noteAnswered} from '@app/store/slices/ui'
import {subjects} from '@app/store/subjects'
import {endWaitIfRefused} from '@app/store/thunks/leagues'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {GolfEntry, Pass} from '@services/shared/records'
import {required} from '@services/shared/required'
import keyBy from 'lodash/keyBy'
import {load} from './load'

type Wanted = {userId: string; contestId: string; pass?: Pass}

/** The player's own entries of a contest. */
export async function readOwnEntries(wanted: Wanted): Promise<GolfEntry[]> {
  const {entries} = await answered(
    managers.get('entriesManager').getContestUserEntries(wanted),
  )
  return required(entries)
}

/** The same, kept in the store. */
export const loadOwnEntries =
  (wanted: Wanted): GolfThunk =>
  async dispatch => {
    const {contestId, userId} = wanted
    // Made before the read, so that the failure handler and the normal way out share one action.
    const endWait = noteAnswered([subjects.entries(contestId, userId)])
    await entryNews
      .read(
        () => readOwnEntries(wanted),
        entries => dispatch(setEntries({entries: keyBy(entries, '_id')})),
      )
      .catch(endWaitIfRefused(dispatch, endWait))
    dispatch(endWait)
  }

/** Those of the newest scoring, unless told which. */
export const ownEntries = ({
  contestId,
  userId,
  pass,
}: {
  /**
   * Ids may still be unknown, hence null. The pass isn't part of the key: a new one alone doesn't
   * make another read, which is why useContestEntries also hands it over as refresh.
   */
  [Name in keyof Wanted]?: Wanted[Name] | null
}) =>
  load('own entries', [contestId ?? undefined, userId ?? undefined], () =>
    loadOwnEntries({
      contestId: contestId ?? '',
      userId: userId ?? '',
      ...(pass && {pass}),
    }),
  )
