import {configNow} from '@app/config/configNow'
import type {GolfThunk} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {
  fetchHomeScreen,
  fetchLeagueCards,
  fetchPeltoRoyaleCards,
  fetchTrifectaCards,
} from '@app/store/thunks/homeScreen'
import {leagueCardsQuery} from './cardQueries'

// Each asks for the contest that is the current one when it runs.

const clientBackend = () => configNow()?.defaults?.urls?.clientBackend

export const reloadTrifectaCards = (): GolfThunk => async dispatch => {
  const url = clientBackend()
  if (url) await dispatch(fetchTrifectaCards(url))
}

export const reloadRoyaleCards =
  (): GolfThunk => async (dispatch, getState) => {
    const url = clientBackend()
    const contestId = selectCurrentContestId(getState())
    if (url && contestId) await dispatch(fetchPeltoRoyaleCards(url, contestId))
  }

const reloadWith =
  (fetch: typeof fetchLeagueCards | typeof fetchHomeScreen) =>
  (): GolfThunk =>
  async (dispatch, getState) => {
    const url = clientBackend()
    const contestId = selectCurrentContestId(getState())
    if (!url || !contestId) return
    await dispatch(fetch(leagueCardsQuery(configNow(), url, contestId)))
  }

export const reloadLeagueCards = reloadWith(fetchLeagueCards)
export const reloadHomeScreen = reloadWith(fetchHomeScreen)
