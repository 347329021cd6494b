import type {HomeScreenControls} from '@app/domain/homeCards'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import {
  GetHomeScreen,
  getLeagueCards,
  getPeltoRoyaleCards,
  getTrifectaCards,
  TrifectaEntryCounts,
} from '../documents/homeScreen'
import {updateTrifectaCounts} from '../slices/counts'
import {
  setHomeLeagueCards,
  setHomeRoyaleCards,
  setHomeScreen,
  setHomeTrifectaCards,
  setLeaguesInitialized,
  setRoyaleInitialized,
  setTrifectaInitialized,
} from '../slices/homeScreen'
import type {GolfThunk} from '../store'
import {askGraphQL} from './askGraphQL'

type CardsFor = {
  graphQlUrl: string
  currentContestId: string
  minGameCount: number
  shouldShowRepeatedGroups: boolean
  avatarBaseUrl: string
}

/** Stores all four areas or, when one is missing, none. */
export const fetchHomeScreen =
  ({graphQlUrl, ...variables}: CardsFor): GolfThunk =>
  async dispatch => {
    const {
      HomeGroupCardControl,
      HomeGroupControl,
      HomeRoyaleControl,
      HomeTrifectaCardControl,
    } = await askGraphQL<HomeScreenControls>(graphQlUrl, {
      query: GetHomeScreen,
      operationName: 'GetHomeScreen',
      variables,
    })
    if (
      HomeGroupCardControl &&
      HomeGroupControl &&
      HomeRoyaleControl &&
      HomeTrifectaCardControl
    ) {
      dispatch(
        setHomeScreen({
          HomeGroupCardControl,
          HomeGroupControl,
          HomeRoyaleControl,
          HomeTrifectaCardControl,
        }),
      )
    }
  }

export const fetchTrifectaCards =
  (url: string): GolfThunk =>
  async dispatch => {
    const {HomeTrifectaCardControl} = await askGraphQL<HomeScreenControls>(
      url,
      {query: getTrifectaCards, operationName: 'getTrifectaCards'},
    )
    if (!HomeTrifectaCardControl) return
    dispatch(setHomeTrifectaCards({HomeTrifectaCardControl}))
    dispatch(setTrifectaInitialized(true))
  }

export const fetchPeltoRoyaleCards =
  (url: string, currentContestId: string): GolfThunk =>
  async dispatch => {
    const {HomeRoyaleControl} = await askGraphQL<HomeScreenControls>(url, {
      query: getPeltoRoyaleCards,
      operationName: 'getPeltoRoyaleCards',
      variables: {currentContestId},
    })
    if (!HomeRoyaleControl) return
    dispatch(setHomeRoyaleCards({HomeRoyaleControl}))
    dispatch(setRoyaleInitialized(true))
  }

export const fetchLeagueCards =
  ({graphQlUrl, ...variables}: CardsFor): GolfThunk =>
  async dispatch => {
    const {HomeGroupCardControl, HomeGroupControl} =
      await askGraphQL<HomeScreenControls>(graphQlUrl, {
        query: getLeagueCards,
        operationName: 'getLeagueCards',
        variables,
      })
    if (!HomeGroupCardControl || !HomeGroupControl) return
    dispatch(setHomeLeagueCards({HomeGroupCardControl, HomeGroupControl}))
    dispatch(setLeaguesInitialized(true))
  }

/** How many entries each trifecta contest has. */
export const fetchTrifectaEntryCounts =
  ({
    graphQlUrl,
    contestIdArr,
    groupId,
  }: {
    graphQlUrl: string | undefined
    contestIdArr: readonly string[]
    groupId: string | undefined
  }): GolfThunk =>
  async dispatch => {
    if (!TypingUtil.isStringWithLength(graphQlUrl)) return
    if (!contestIdArr?.length || !isFilteredString(groupId)) return
    const answer = await askGraphQL<{
      TrifectaEntryCounts: {counts?: Record<string, number>}
    }>(graphQlUrl, {
      query: TrifectaEntryCounts,
      operationName: 'TrifectaEntryCounts',
      variables: {inputs: {groupId, contestIds: contestIdArr}},
    })
    const data = answer.TrifectaEntryCounts?.counts
    if (data) dispatch(updateTrifectaCounts({data}))
  }
