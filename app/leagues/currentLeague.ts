import {res} from '@app/constants/res'
import {isClosed} from '@app/domain/groups'
import {enteredRoyaleGroups} from '@app/loading/playersGroups'
import {
  type GolfRootState,
  type GolfThunk,
  store,
  useGolfDispatch,
} from '@app/store'
import {
  activeMatchupLeaguesByDate,
  matchupLeaguesByDate,
  selectCurrentLeague,
  selectCurrentLeagueId,
  selectRenewedLeagueIds,
} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {start} from '@platform/async/start'
import type {Group} from '@services/shared/records'
import {useEffect, useState} from 'react'

const {Type, Status} = res.Groups

/**
 * Where the player can wager now: the oldest league first, the royale last, and only
 * once it is known whether there is a league.
 */
export const selectPlaying = (state: GolfRootState): string[] => [
  ...activeMatchupLeaguesByDate(state),
  ...(state.ui.hasLoadedAllLeagues ? enteredRoyaleGroups(state) : []),
]

const selectMatchupLeagues = matchupLeaguesByDate(true)

/** It still gathers its players, or it is over. */
export const isResting = (league: Partial<Group>): boolean =>
  isClosed(league) ||
  (league.type === Type.Matchup && league.status !== Status.Active)

/** How many pages hold the current league; one may still slide out while the next comes in. */
let holding = 0

/** Makes a league that plays the current one; the oldest when none does. */
export const playOn =
  (preferredId?: string | null): GolfThunk =>
  async (dispatch, getState) => {
    const state = getState()
    const ids = selectPlaying(state)
    const playing = ids.find(id => id === preferredId) ?? ids[0]
    const currentId = selectCurrentLeagueId(state)
    const hasEnded =
      selectRenewedLeagueIds(state).has(currentId ?? '') ||
      (!!playing && isResting(selectCurrentLeague(state)))
    const mayChange = !currentId || (holding === 0 && hasEnded)
    const next = playing ?? selectMatchupLeagues(state)?.[0]
    if (!mayChange || !next) return
    dispatch(setCurrentLeagueId({currentLeagueId: next, isAutomatic: true}))
  }

/**
 * Makes the league the current one, and lets it stay so for as long as its home is open, also
 * when it rests. False until then.
 */
export function useOpenHome(groupId: string | undefined): boolean {
  const dispatch = useGolfDispatch()
  const [isOpen, setIsOpen] = useState(!groupId)
  useEffect(() => {
    const before = selectCurrentLeagueId(store.getState())
    holding += 1
    const currentLeagueId = groupId ?? before
    if (currentLeagueId) dispatch(setCurrentLeagueId({currentLeagueId}))
    setIsOpen(true)
    return () => {
      holding -= 1
      start(dispatch(playOn(before)))
    }
  }, [dispatch, groupId])
  return isOpen
}

/** Lets whoever looks at a royale's final standings finish: meanwhile it stays the current one. */
export function useHeldRoyale(isHeld: boolean): void {
  const dispatch = useGolfDispatch()
  useEffect(() => {
    if (!isHeld) return
    holding += 1
    return () => {
      holding -= 1
      start(dispatch(playOn()))
    }
  }, [dispatch, isHeld])
}
