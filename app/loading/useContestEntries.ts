import {useRedux} from '@app/store'
import {
  selectCurrentContest,
  selectLastCompletedPass,
} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {ownEntries} from './readOwnEntries'

/** Loads the player's entries in the current contest after each scoring. */
export function useContestEntries(userId: string | null | undefined): void {
  const contestId = useRedux(state => selectCurrentContest(state)?._id)
  const pass = useRedux(selectLastCompletedPass)
  useRead({...ownEntries({contestId, userId, pass}), refresh: pass})
}
