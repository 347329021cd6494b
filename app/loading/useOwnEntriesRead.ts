import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {useRead} from '@platform/reads/useRead'
import {useSession} from '@platform/session/useSession'
import {ownEntries} from './readOwnEntries'

/** How far the launch's read of the player's entries has come. */
export function useOwnEntriesRead() {
  const contestId = useRedux(selectCurrentContestId)
  const userId = useSession()?.userId
  return useRead({...ownEntries({contestId, userId}), joins: true})
}
