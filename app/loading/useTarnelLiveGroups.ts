import {selectRoyaleCardGroupIds} from '@app/live/groupInterests'
import {type GolfRootState, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {fetchGroupsForContest} from '@app/store/thunks/leagues'
import {start} from '@platform/async/start'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {load} from './load'

/** At a launch cards and groups come side by side, and either may be first. */
const CARDS_LEAD_MS = 1000

const selectHasNewRoyale = (state: GolfRootState): boolean =>
  selectRoyaleCardGroupIds(state).some(id => !(id in state.leagues))

/** Loads the royale groups of the current contest, and once more when another one opens. */
export function useTarnelLiveGroups(): void {
  const contestId = useRedux(selectCurrentContestId)
  const hasNewRoyale = useRedux(selectHasNewRoyale)
  const {again} = useRead(
    load('royales', [contestId], () => fetchGroupsForContest({contestId})),
  )

  useEffect(() => {
    if (!contestId || !hasNewRoyale) return
    const timer = setTimeout(() => start(again()), CARDS_LEAD_MS)
    return () => clearTimeout(timer)
  }, [again, contestId, hasNewRoyale])
}
