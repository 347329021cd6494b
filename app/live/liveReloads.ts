/*
 * Wraps the reloads of cards, league contents and standings in gathered, which hands the arguments
 * of the calls it has joined to one reload as a list.
 */
import {
  reloadLeagueCards,
  reloadRoyaleCards,
  reloadTrifectaCards,
} from '@app/loading/cardReloads'
import {gathered} from '@app/loading/gathered'
import {fetchLeagueContents, fetchStandings} from '@app/loading/leagueDetails'

export const reloadTrifectaSoon = gathered(reloadTrifectaCards)
export const reloadRoyaleSoon = gathered(reloadRoyaleCards)
export const reloadLeagueCardsSoon = gathered(reloadLeagueCards)

/**
 * Two calls with ['a', 'b'] and ['b'] give ['a', 'b'], so no league is asked for twice.
 */
const distinct = (groupIds: (readonly string[])[]) => [
  ...new Set(groupIds.flat()),
]

export const reloadLeagueContentsSoon = gathered((all: (readonly string[])[]) =>
  fetchLeagueContents(distinct(all)),
)
export const reloadStandingsSoon = gathered((all: (readonly string[])[]) =>
  fetchStandings(distinct(all)),
)
