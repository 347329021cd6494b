// No screen uses it.

import {SSEListener} from './liveEvents/SSEListener'
import {LobbyTile, type LobbyTileProps} from './lobby/LobbyTile'
import {applicationSelector} from './store/selectors'
import {useStoreSelector} from './store/store'

export function ProgressiveEliminationLobbyTile(props: LobbyTileProps) {
  const {isInitialized} = useStoreSelector(applicationSelector)
  if (!isInitialized) return null
  // Mounted beside the tile, the listener starts and ends with it. It gets the contest's id alone,
  // without the connection values the full game passes.
  return (
    <>
      <LobbyTile {...props} />
      <SSEListener contestId={props.contestId} />
    </>
  )
}
