/*
 * Fills the app's store with a season from a running local backend. It runs the app's own thunks,
 * so the state is what the reducers make of real answers. The order matters: the player comes
 * first, then contests, memberships and leagues, because later requests use ids that are read back
 * from the store. Towards the end it asks for players, scoreboards and the bets tab's matchups
 * directly and dispatches them itself. Each step is awaited, and the first one to reject ends the
 * load.
 */
import {preLiveQuestionTypes} from '@app/domain/preLiveQuestions'
import {managers} from '@services/registry/managers'
import type {Matchup} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import type {RunningBackend} from '../../../local-backend/server'
import {BetsTabMatchupsForGroupAndContest} from '../documents/matchups'
import * as on from '../selectors'
import {setBetsTabMatchups, setMembershipUsersData} from '../slices/betsTab'
import {addLeaderboards} from '../slices/pgaLeaderboards'
import {setPlayers} from '../slices/players'
import {setCurrentContestId, setCurrentLeagueId} from '../slices/ui'
import {store} from '../store'
import {askGraphQL} from '../thunks/askGraphQL'
import {
  fetchChoicesFromContestIdAndChoiceIds,
  fetchContests,
} from '../thunks/contests'
import {fetchContestEntriesForGroups} from '../thunks/entries'
import {fetchHomeScreen, fetchTrifectaEntryCounts} from '../thunks/homeScreen'
import {fetchSeasonLongLeaderboard} from '../thunks/leaderboards'
import {
  fetchGroupInvites,
  fetchGroupsForContest,
  fetchGroupsForGroupIds,
} from '../thunks/leagues'
import {
  fetchAllGroupMatchups,
  fetchMatchupsForGroups,
  fetchMatchupsForLeagueContest,
} from '../thunks/matchups'
import {
  fetchAllUsersMemberships,
  fetchStandingGroupMemberships,
  fetchStandingGroupsMemberships,
} from '../thunks/memberships'
import {
  fetchQuestionsByLabels,
  fetchQuestionsFromContestIdAndQuestionIds,
} from '../thunks/questions'
import {fetchRewards, fetchSponsorPlacements} from '../thunks/sponsors'
import {fetchUser} from '../thunks/user'

/**
 * The store that the app's modules share, not one made for the load, so whoever imports it finds
 * the season there.
 */
const {dispatch, getState} = store

/** The tournament that is on. */
export const contestId = 'golf-6'
/** Its running royale. */
export const royale = 'royale-6-1'
/** The player's leagues; each gets its details by another load. */
export const fairway = 'league-fairway'
/**
 * Its memberships and matchups come through the thunks for a single group, where fairway goes
 * through those for several.
 */
export const green = 'league-green'
/**
 * Its matchups come through the thunk for one league in one contest, here golf-5 and not the
 * tournament that is on.
 */
export const winter = 'league-winter'

/** As a launch and the first looks at the tabs do. */
export async function loadSeason({url}: RunningBackend): Promise<void> {
  // Read from the configuration at the time of the call, so that has to be in place before.
  // Without a graphql address fetchContests returns without asking, and no contests are stored.
  const {urls, groupId: everybody} =
    managers.get('configManager').getCurrentConfig()?.defaults ?? {}
  const graphQlUrl = urls?.graphql
  const clientBackend = urls?.clientBackend ?? ''

  await dispatch(fetchUser())
  await dispatch(
    fetchContests({
      graphQlUrl,
      contestStatuses: ['active', 'upcoming', 'shell'],
    }),
  )
  // Ranks what is in the store, so the contests have to be there by now. The first one becomes the
  // current contest.
  const [currentContestId = ''] = on.contestsByPriority(getState())
  dispatch(setCurrentContestId({currentContestId}))

  const userId = on.selectUserId(getState()) ?? ''
  await dispatch(fetchAllUsersMemberships({userId}))
  // The keys serve as the group ids of the next request, which is why the memberships are loaded
  // before the leagues.
  const groupIds = Object.keys(on.membershipsByLeague(getState()))
  await dispatch(fetchGroupsForGroupIds({groupIds}))
  await dispatch(fetchGroupsForContest({contestId}))
  await dispatch(fetchGroupInvites({groupId: fairway, groupType: 'public'}))
  // The selector is made on the spot, hence the two calls in a row. Where it finds no league,
  // currentLeagueId is undefined.
  const [currentLeagueId] = on.matchupLeaguesByDate()(getState()) ?? []
  dispatch(setCurrentLeagueId({currentLeagueId}))

  const ofFairway = {graphQlUrl, groupIds: [fairway]}
  const ofGreen = {graphQlUrl, groupId: green}
  await dispatch(fetchStandingGroupsMemberships(ofFairway))
  await dispatch(fetchStandingGroupMemberships(ofGreen))
  await dispatch(fetchMatchupsForGroups(ofFairway))
  await dispatch(fetchAllGroupMatchups(ofGreen))
  await dispatch(
    fetchMatchupsForLeagueContest({
      graphQlUrl,
      groupId: winter,
      contestId: 'golf-5',
    }),
  )
  await dispatch(fetchSeasonLongLeaderboard({groupId: fairway}))
  // A league and a royale in one request: both are groups to the entries, which are noted as
  // answered for each of the two.
  await dispatch(
    fetchContestEntriesForGroups({contestId, groupIds: [fairway, royale]}),
  )

  await dispatch(
    fetchQuestionsByLabels({
      graphQLUrl: graphQlUrl,
      contestIds: [contestId],
      labels: preLiveQuestionTypes,
    }),
  )
  // Makes the backend put up a live question. Its id is known only from the answer, so it is read
  // there and then fetched together with the fixed golf-6-q6.
  const answer = await fetch(`${url}/control/golf/live-question`, {
    method: 'POST',
  })
  const {questionId} = await answer.json()
  const questionIds = [questionId, 'golf-6-q6']
  await dispatch(
    fetchQuestionsFromContestIdAndQuestionIds({contestId, questionIds}),
  )
  const choiceIds = ['golf-6-q1-c1']
  await dispatch(fetchChoicesFromContestIdAndChoiceIds({contestId, choiceIds}))

  // From here to the rewards the requests go to the clientBackend address and no longer to the
  // graphql one. The cards are those of the contest ranked first above, not of the fixed
  // contestId.
  await dispatch(
    fetchHomeScreen({
      graphQlUrl: clientBackend,
      currentContestId,
      minGameCount: 3,
      shouldShowRepeatedGroups: false,
      avatarBaseUrl: urls?.userContent ?? '',
    }),
  )
  await dispatch(
    fetchTrifectaEntryCounts({
      graphQlUrl: clientBackend,
      contestIdArr: ['trifecta-2'],
      groupId: everybody,
    }),
  )
  await dispatch(
    fetchSponsorPlacements({
      graphQlUrl: clientBackend,
      ondrelCarouselMaxAds: 1,
      leaguesCarouselMaxAds: 1,
      royaleCarouselMaxAds: 1,
    }),
  )
  await dispatch(fetchRewards(clientBackend))

  const {players} = await managers
    .get('sportsDataManager')
    .getPlayers({league: 'pga'})
  // The slice takes a record by id: a list of p1 and p2 becomes {p1: …, p2: …}.
  dispatch(setPlayers({players: keyBy(players, '_id')}))
  const {scoreboards} = await managers
    .get('contestManager')
    .getContestScoreboards({
      contestId,
      pass: 1,
    })
  dispatch(addLeaderboards({leaderboards: scoreboards}))

  // Reads back the members that the standings load has stored, so it has to come after that one.
  // They are keyed by userId, not by the `_id` of the membership.
  const members = on.selectMembershipForLeague(fairway)(getState())
  dispatch(setMembershipUsersData({users: keyBy(members, 'userId')}))
  // Asked here and not through a matchups thunk, because those write to the matchups slice and
  // this answer belongs in the one of the bets tab.
  const {allmatchups} = await askGraphQL<{
    allmatchups: {matchups: Matchup[]}[]
  }>(graphQlUrl ?? '', {
    query: BetsTabMatchupsForGroupAndContest,
    operationName: 'GetMatchupsForGroupAndContest',
    variables: {ids: [fairway], contestIds: [contestId]},
  })
  // One league was asked for, so the first group is the whole answer. askGraphQL may leave the
  // field out, which then counts as no matchups.
  const matchups = allmatchups?.[0]?.matchups ?? []
  dispatch(setBetsTabMatchups({groupId: fairway, matchups}))
}
