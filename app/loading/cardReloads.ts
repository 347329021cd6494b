import {configNow} from '@app/config/configNow'
import {type GolfThunk, store} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {
  fetchHomeScreen,
  fetchLeagueCards,
  fetchPeltoRoyaleCards,
  fetchTrifectaCards,
} from '@app/store/thunks/homeScreen'
import {readNow} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import {leagueCardsQuery} from './cardQueries'
import {load} from './load'

// Each asks for the contest that is the current one when it is called.

const clientBackend = () => configNow()?.defaults?.urls?.clientBackend ?? ''
const currentContestId = () => selectCurrentContestId(store.getState())

export function trifectaCards(): Subject<void> {
  const url = clientBackend()
  return load('trifecta cards', [url], () => fetchTrifectaCards(url))
}

export function royaleCards(): Subject<void> {
  const [url, contestId] = [clientBackend(), currentContestId()]
  return load('royale cards', [url, contestId], () =>
    fetchPeltoRoyaleCards(url, contestId),
  )
}

const cardsBy =
  (name: string, fetch: typeof fetchLeagueCards | typeof fetchHomeScreen) =>
  (): Subject<void> => {
    const [url, contestId] = [clientBackend(), currentContestId()]
    return load(name, [url, contestId], () =>
      fetch(leagueCardsQuery(configNow(), url, contestId)),
    )
  }

export const leagueCards = cardsBy('league cards', fetchLeagueCards)
export const homeScreen = cardsBy('home screen', fetchHomeScreen)

/** After a press. */
export const reloadRoyaleCards = (): GolfThunk => () => readNow(royaleCards())
