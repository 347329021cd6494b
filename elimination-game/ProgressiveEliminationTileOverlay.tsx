// No screen uses it.

import {SSEListener} from './liveEvents/SSEListener'
import {TileOverlay} from './lobby/TileOverlay'
import {applicationSelector} from './store/selectors'
import {useStoreSelector} from './store/store'

export function ProgressiveEliminationTileOverlay({
  contestId,
}: {
  contestId: string
}) {
  const {isInitialized} = useStoreSelector(applicationSelector)
  // Has to stay below the hook, which React must meet on every render. Until the store is
  // initialized, neither overlay nor listener is mounted.
  if (!isInitialized) return null
  return (
    <>
      <TileOverlay contestId={contestId} />
      <SSEListener contestId={contestId} />
    </>
  )
}
