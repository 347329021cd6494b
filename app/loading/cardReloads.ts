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

// Each asks for the contest that is the current one by then: a live event's read waits a while,
// and the next tournament's cards may have come meanwhile.

const clientBackend = () => configNow()?.defaults?.urls?.clientBackend ?? ''
const currentContestId = () => selectCurrentContestId(store.getState())

export function trifectaCards(): Subject<void> {
  const url = clientBackend()
  return load('trifecta cards', [url], () => fetchTrifectaCards(url))
}

export function royaleCards(): Subject<void> {
  const url = clientBackend()
  return load('royale cards', [url, currentContestId()], () =>
    fetchPeltoRoyaleCards(url, currentContestId()),
  )
}

const cardsBy =
  (name: string, fetch: typeof fetchLeagueCards | typeof fetchHomeScreen) =>
  (): Subject<void> => {
    const url = clientBackend()
    return load(name, [url, currentContestId()], () =>
      fetch(leagueCardsQuery(configNow(), url, currentContestId())),
    )
  }

export const leagueCards = cardsBy('league cards', fetchLeagueCards)
export const homeScreen = cardsBy('home screen', fetchHomeScreen)

/** After a press. */
export const reloadRoyaleCards = (): GolfThunk => () => readNow(royaleCards())
