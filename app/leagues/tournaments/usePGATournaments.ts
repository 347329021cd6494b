/*
 * Derives the tournaments on offer from the contests in the store.
 */
import {useRedux} from '@app/store'
import {selectContests} from '@app/store/selectors'
import {useMemo} from 'react'
import {offeredTournaments} from './offeredTournaments'

export function usePGATournaments() {
  const contests = useRedux(selectContests)
  // Undated tournaments keep the moment of this computation until the contests change.
  const data = useMemo(
    () => offeredTournaments(Object.values(contests)),
    [contests],
  )
  return {data}
}
