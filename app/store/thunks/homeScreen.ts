/*
 * Loads the cards of the home screen, all areas at once or some of them by themselves. Each card
 * loader names the areas it wants, and readAreas sends the query, passes the answer through one
 * shared news and returns an object by area name that goes into the slice as it is. The loaders of
 * single areas then mark theirs as initialized, so that a screen can stop waiting. The trifecta
 * entry counts take a shorter way: a plain query, with no news and no flag.
 */
import type {HomeScreenControls} from '@app/domain/homeCards'
import {isFilteredString} from '@app/domain/reading'
import {TypingUtil} from '@app/domain/typing'
import {makeNews} from '@platform/reads/news'
import {required} from '@services/shared/required'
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
import {noneIn} from './entries'
import {endWaitIfRefused} from './leagues'

/**
 * All but graphQlUrl is sent on as the query's variables, so these names have to match the ones
 * that the documents declare.
 */
type CardsFor = {
  graphQlUrl: string
  currentContestId: string
  minGameCount: number
  shouldShowRepeatedGroups: boolean
  avatarBaseUrl: string
}

type AreaName = keyof HomeScreenControls
/**
 * The area's name serves as its `_id`, so an area has the same identity whichever query brought
 * it.
 */
type Area = {_id: AreaName; control: HomeScreenControls[AreaName]}

/** An area comes with the whole screen and on its own. */
const news = makeNews<Area>()

/** All of these areas. Half a screen is no answer: it is asked for again. */
async function readAreas<Name extends AreaName>(
  url: string,
  request: Parameters<typeof askGraphQL>[1],
  names: readonly Name[],
): Promise<Pick<HomeScreenControls, Name>> {
  // Splits the answer into one record for each name: HomeRoyaleControl with control c becomes
  // {_id: 'HomeRoyaleControl', control: c}. askGraphQL lets an answer with missing fields through,
  // so the check on each name has to happen here.
  const areas = await news.read(async () => {
    const answer = await askGraphQL<HomeScreenControls>(url, request)
    return names.map(
      (name): Area => ({
        _id: name,
        control: required<Area['control']>(answer[name]),
      }),
    )
  })
  // Object.fromEntries can't tell the compiler which keys it has made, hence the cast to the names
  // that were asked for.
  const named = areas.map(({_id, control}) => [_id, control])
  return Object.fromEntries(named) as Pick<HomeScreenControls, Name>
}

export const fetchHomeScreen =
  ({graphQlUrl, ...variables}: CardsFor): GolfThunk =>
  async dispatch => {
    // All four areas stand or fall together: if one is missing the read rejects, and the dispatch
    // below stores none of them.
    const areas = await readAreas(
      graphQlUrl,
      {query: GetHomeScreen, operationName: 'GetHomeScreen', variables},
      [
        'HomeGroupCardControl',
        'HomeGroupControl',
        'HomeRoyaleControl',
        'HomeTrifectaCardControl',
      ],
    )
    dispatch(setHomeScreen(areas))
  }

export const fetchTrifectaCards =
  (url: string): GolfThunk =>
  async dispatch => {
    const areas = await readAreas(
      url,
      {query: getTrifectaCards, operationName: 'getTrifectaCards'},
      ['HomeTrifectaCardControl'],
    )
    // Cards first, then the flag, so whoever waits for the flag finds them stored. A failed read
    // skips both and leaves the flag as it was.
    dispatch(setHomeTrifectaCards(areas))
    dispatch(setTrifectaInitialized(true))
  }

export const fetchPeltoRoyaleCards =
  (url: string, currentContestId: string): GolfThunk =>
  async dispatch => {
    // Other than for trifecta and league cards, a final refusal sets the initialized flag here
    // too, so the wait ends without cards. The error is thrown on either way, which keeps the two
    // dispatches below from running without areas.
    const areas = await readAreas(
      url,
      {
        query: getPeltoRoyaleCards,
        operationName: 'getPeltoRoyaleCards',
        variables: {currentContestId},
      },
      ['HomeRoyaleControl'],
    ).catch(endWaitIfRefused(dispatch, setRoyaleInitialized(true)))
    dispatch(setHomeRoyaleCards(areas))
    dispatch(setRoyaleInitialized(true))
  }

export const fetchLeagueCards =
  ({graphQlUrl, ...variables}: CardsFor): GolfThunk =>
  async dispatch => {
    const areas = await readAreas(
      graphQlUrl,
      {query: getLeagueCards, operationName: 'getLeagueCards', variables},
      ['HomeGroupCardControl', 'HomeGroupControl'],
    )
    // One query fills two areas, and a single flag stands for both.
    dispatch(setHomeLeagueCards(areas))
    dispatch(setLeaguesInitialized(true))
  }

/** How many entries each trifecta contest has; none where the answer leaves it out. */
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
    const counts = answer.TrifectaEntryCounts?.counts
    // Where the server has failed on this field, the stored counts stay as they are. Filling in
    // zeros is right only for an answer that does hold counts.
    if (!counts) return
    // Contests x and y with the answer {x: 12} give {x: 12, y: 0}.
    const data = {...noneIn(contestIdArr), ...counts}
    dispatch(updateTrifectaCounts({data}))
  }
