/*
 * Keeps a list of group ids in local state, fed by two selectors through two effects.
 */
import {useRedux} from '@app/store'
import {useEffect, useState} from 'react'
import {
  selectLeagueInterests,
  selectRoyaleCardGroupIds,
  withGroups,
} from './groupInterests'

/** The groups whose news the player gets. */
export function useGroupInterests(): string[] {
  const [interests, setInterests] = useState<string[]>([])
  const ofLeagues = useRedux(selectLeagueInterests)
  const royaleGroupIds = useRedux(selectRoyaleCardGroupIds)

  useEffect(() => {
    if (ofLeagues) setInterests(ofLeagues)
  }, [ofLeagues])
  // Comes after the effect above on purpose: if both change in one draw, `current` is already the
  // new league list, not the one it replaced.
  useEffect(() => {
    setInterests(current => withGroups(current, royaleGroupIds))
  }, [royaleGroupIds])

  return interests
}
