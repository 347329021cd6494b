/*
 * Registers the operations behind the home screen: sponsor placements, trifecta, royale and league
 * cards, entry counts and past results. The cards are worked out from the world on each request,
 * and `addGolfOperations` trims the answers to what was asked for. Trifectas and royales use
 * `visitorOf` and allow for nobody being found, while leagues and past results take their player
 * from `playerOf`. `GetHomeScreen` merges the answers of the three card handlers.
 */
import type {Backend} from '../../Backend'
import type {GraphQLRequest} from '../../graphql/operations'
import {playerOf, visitorOf} from '../../http/bearer'
import {originOf} from '../../http/origin'
import {addGolfOperations, textIn, textsIn} from '../graphql/golfOperations'
import {leagueCards} from './leagueCards'
import {pastResults} from './pastResults'
import {rewards, sponsorPlacements} from './placements'
import {royaleCards} from './royaleCards'
import {trifectaCard} from './trifecta'

/**
 * All of these names share one handler that answers with every slot; the selection in the document
 * decides which of them the app receives.
 */
const SPONSOR_QUERIES = [
  'SponsorPlacements',
  'getAppHeaderSponsorPlacement',
  'getProfileSponsorPlacement',
  'getOndrelCardsSponsorPlacements',
  'getLeaguesCardsSponsorPlacements',
  'getRoyaleCardsSponsorPlacements',
  'getPostPickSponsorPlacement',
]

function addSponsorOperations(backend: Backend): void {
  const placements = ({variables}: GraphQLRequest) => {
    // A missing variable allows one ad. Text that isn't a number becomes NaN, which `slice` treats
    // as 0, so that carousel stays empty.
    const limit = (name: string) => Number(variables[name] ?? 1)
    return {
      SponsorPlacements: sponsorPlacements({
        ondrel: limit('ondrelCarouselMaxAds'),
        royale: limit('royaleCarouselMaxAds'),
        leagues: limit('leaguesCarouselMaxAds'),
      }),
    }
  }
  addGolfOperations(backend, {
    ...Object.fromEntries(SPONSOR_QUERIES.map(name => [name, placements])),
    rewardPlacements: () => ({Rewards: rewards()}),
  })
}

/** What the home screen shows, worded by the server for each player. */
export function addHomeOperations(backend: Backend): void {
  addSponsorOperations(backend)

  const trifectas = ({request}: GraphQLRequest) => {
    // The player is optional here: without one the open trifectas are still listed.
    const player = visitorOf(backend, request)
    const open = [...backend.world.golf.trifectas.values()].filter(
      ({status}) => status !== 'closed',
    )
    return {
      HomeTrifectaCardControl: {
        cards: open.map(contest => trifectaCard(contest, player?.id)),
      },
    }
  }

  const royales = ({request, variables}: GraphQLRequest) => ({
    HomeRoyaleControl: {
      homeRoyaleCards: royaleCards(
        backend.world.golf,
        originOf(request),
        textIn(variables, 'currentContestId'),
        visitorOf(backend, request)?.id ?? '',
        backend.now(),
      ),
    },
  })

  const leagues = ({request, variables}: GraphQLRequest) => {
    const {id} = playerOf(backend, request)
    const {world} = backend
    const groupCards = leagueCards(world, id, {
      avatarBaseUrl: textIn(variables, 'avatarBaseUrl'),
      shouldShowRepeatedGroups: variables.shouldShowRepeatedGroups === true,
      currentContestId: textIn(variables, 'currentContestId'),
    })
    // An entry of whatever type or contest counts. Somebody without league cards who has bet
    // before gets `noGroups`, and only a player without a single entry gets the welcome video.
    const hasPlayed = [...world.golf.entries.values()].some(
      ({userId}) => userId === id,
    )
    const gamesLeft = [...world.golf.contests.values()].filter(
      ({status}) => status !== 'closed',
    )
    // With two contests not yet closed and a `minGameCount` of 3 this is false, which disables the
    // left button. Without the variable it is true even when no contest is left.
    const isEnough = gamesLeft.length >= Number(variables.minGameCount ?? 0)
    return {
      // Creating a league, and joining one.
      HomeGroupControl: {left: {enabled: isEnough}, right: {enabled: true}},
      HomeGroupCardControl: {
        cardDisplayVariant:
          groupCards.length > 0
            ? 'groupsArray'
            : hasPlayed
              ? 'noGroups'
              : 'welcomeVideo',
        groupCards,
      },
    }
  }

  addGolfOperations(backend, {
    getTrifectaCards: trifectas,
    getPeltoRoyaleCards: royales,
    getLeagueCards: leagues,
    // The three answers can be spread into one because their top-level keys differ; a shared key
    // would let the later handler overwrite the earlier one.
    GetHomeScreen: asked => ({
      ...trifectas(asked),
      ...royales(asked),
      ...leagues(asked),
    }),

    TrifectaEntryCounts: ({variables}) => {
      const inputs = (variables.inputs ?? {}) as Record<string, unknown>
      // An id that belongs to no trifecta counts as 0 and doesn't fail the request. The pairs
      // become a record from id to count, such as 12 under `trifecta-2` when twelve players
      // entered.
      const counts = textsIn(inputs, 'contestIds').map(id => [
        id,
        backend.world.golf.trifectas.get(id)?.entries.size ?? 0,
      ])
      return {TrifectaEntryCounts: {counts: Object.fromEntries(counts)}}
    },

    ProfilePastResultsControl: ({request}) => ({
      ProfilePastResultsControl: {
        pastResultsItems: pastResults(
          backend.world,
          playerOf(backend, request).id,
        ),
      },
    }),
  })
}
