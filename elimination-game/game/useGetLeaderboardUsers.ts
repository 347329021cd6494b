import {
  entriesSelector,
  gameSelector,
  leaderbaordSelector,
} from '../store/selectors'
import {useSelected, useStoreSelector} from '../store/store'

/** How the player of the open contest stands, and who is in and out with them. */
export function useGetLeaderboardUsers() {
  const {activeContestId} = useStoreSelector(gameSelector)
  const {entry} = useSelected(entriesSelector, activeContestId)
  const {winners, losers} = useStoreSelector(leaderbaordSelector)
  return {isEntryStillAlive: entry?.entryStillAlive ?? false, winners, losers}
}
