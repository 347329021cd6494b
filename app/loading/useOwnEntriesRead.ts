import {useRedux} from '@app/store'
import {selectCurrentContestId, selectUserId} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {ownEntries} from './readOwnEntries'

/** How far the launch's read of the player's entries has come. */
export function useOwnEntriesRead() {
  const contestId = useRedux(selectCurrentContestId)
  const userId = useRedux(selectUserId)
  return useRead({...ownEntries({contestId, userId}), joins: true})
}
