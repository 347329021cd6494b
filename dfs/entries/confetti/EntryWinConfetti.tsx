import {useSelected} from '@dfs/store'
import {selectViewedWin} from '@dfs/store/selectors'
import {useIsInSight} from '@platform/navigation'
import {useState} from 'react'
import {Confetti} from './Confetti'

/** Falls once over a won entry, as soon as the screen around it is seen. */
export function EntryWinConfetti({entryId}: {entryId: string}) {
  const wasViewed = useSelected(selectViewedWin, {entryId})
  const isInSight = useIsInSight()
  const [hasAppeared, setHasAppeared] = useState(isInSight)
  if (isInSight && !hasAppeared) setHasAppeared(true)
  return hasAppeared && !wasViewed ? <Confetti /> : null
}
