import {formatSelections, getSquadSelectionIds} from '@dfs/contests/submission'
import {useSelected} from '@dfs/store'
import {selectSquadSelections} from '@dfs/store/selectors'
import {useMemo} from 'react'

/** The picks as the server takes them; the same record while they are the same. */
export function useSquadPicks(contestId: string) {
  const picks = useSelected(selectSquadSelections, {contestId})
  return useMemo(
    () => picks && formatSelections(getSquadSelectionIds(picks)),
    [picks],
  )
}
