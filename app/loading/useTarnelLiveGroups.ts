import {selectRoyaleCardGroupIds} from '@app/live/groupInterests'
import {type GolfRootState, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {royales} from './leagueDetails'

/** At a launch cards and groups come side by side, and either may be first. */
const CARDS_LEAD_MS = 1000

const selectHasNewRoyale = (state: GolfRootState): boolean =>
  selectRoyaleCardGroupIds(state).some(id => !(id in state.leagues))

/** Loads the royale groups of the current contest, and once more when another one opens. */
export function useTarnelLiveGroups(): void {
  const contestId = useRedux(selectCurrentContestId)
  const hasNewRoyale = useRedux(selectHasNewRoyale)
  const {readNow} = useRead(royales(contestId))

  useEffect(() => {
    if (!contestId || !hasNewRoyale) return
    const timer = setTimeout(() => start(readNow()), CARDS_LEAD_MS)
    return () => clearTimeout(timer)
  }, [readNow, contestId, hasNewRoyale])
}
