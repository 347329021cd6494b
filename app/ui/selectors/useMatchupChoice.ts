/*
 * Turns the current league's matchups into labelled items and settles which one is shown. The
 * order of the items matters beyond the list, because the first is the fallback when nothing valid
 * is chosen.
 */
import {MatchupUtils} from '@app/domain/MatchupUtils'
import {useRedux} from '@app/store'
import {
  selectBetsTab,
  selectCurrentLeagueId,
  selectUserId,
} from '@app/store/selectors'
import type {Matchup} from '@services/shared/records'
import partition from 'lodash/partition'
import {useMemo} from 'react'

type MatchupItem = {_id: string; matchupLabel: string}

/**
 * One object for all draws: a fresh `{}` each time would make the memo below build its items
 * again.
 */
const NO_MATCHUPS: Record<string, Matchup> = {}

/** The player's own comes first. A bye has nobody on one side. */
export function matchupItems(
  matchups: Readonly<Record<string, Matchup>>,
  userId: string | null | undefined,
): Record<string, MatchupItem> {
  const [own, others] = partition(Object.values(matchups), matchup =>
    MatchupUtils.isUserInMatchup(matchup, userId),
  )
  // An object keeps text keys in the order they were added, but puts keys that look like whole
  // numbers first. The order made here relies on ids not being such numbers.
  return Object.fromEntries(
    [...own, ...others].map(({_id, details}) => {
      // A missing member or name adds nothing to the list, so a bye reads "Ann" and not "Ann vs ".
      const names = [details?.homeMember, details?.awayMember].flatMap(
        member => member?.displayName ?? [],
      )
      return [_id, {_id, matchupLabel: names.join(' vs ')}]
    }),
  )
}

/** The matchups that the picks can show: the chosen one, else the player's own. */
export function useMatchupChoice() {
  const {matchups, selectedMatchup} = useRedux(selectBetsTab)
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  const userId = useRedux(selectUserId)
  const held = matchups[leagueId] ?? NO_MATCHUPS
  const items = useMemo(() => matchupItems(held, userId), [held, userId])
  // The selection isn't tied to a league: an id that the current one doesn't hold falls back to
  // the first item.
  const shownId = items[selectedMatchup]
    ? selectedMatchup
    : (Object.keys(items)[0] ?? '')
  return {items, shownId, shown: held[shownId]}
}
