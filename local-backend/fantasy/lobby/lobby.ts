/*
 * Answers what the lobby shows, through three GraphQL operations and one plain route. Each asks
 * for the bearer first and then picks contests from the fantasy world by the statuses that the
 * caller sends. The answers are built afresh from the live maps, so a changed status or a new
 * entry shows in the next one. Heroes, deposit invitation and deposit history come from one shared
 * helper.
 */
import type {Area, Backend} from '../../Backend'
import type {GraphQLRequest} from '../../graphql/operations'
import {bearerOf} from '../../http/bearer'
import {listOf} from '../../http/read'
import type {Contest} from '../contests/contests'
import {picture, text} from '../season/serverText'

const lobbyImage = ({_id}: Contest) => picture(`/contests/${_id}.svg`)

const card = (contest: Contest) => ({
  _id: contest._id,
  title: contest.title,
  subtitle: contest.subtitle ?? null,
  status: contest.status,
  type: contest.type,
  renderType: contest.renderType,
  lobby: {
    title: text('lobby.contestTileTitle', {title: contest.title}),
    image: lobbyImage(contest),
  },
})

/**
 * Contests are compared by identity, so an entry must hold the very object from the contests map;
 * a copy with the same id would not be counted.
 */
function entriesCount(backend: Backend, contest: Contest): number {
  return [...backend.world.fantasy.entries.values()].filter(
    entry => entry.contest === contest,
  ).length
}

/**
 * What is given in `more` is spread last and so replaces the defaults, such as the picture or the
 * empty contest. An empty object leaves the hero as it is.
 */
const hero = (
  name: string,
  action: string,
  priority: number,
  more: object = {},
) => ({
  type: 'fullImage',
  status: 'active',
  priority,
  action,
  isUrlExternal: false,
  url: null,
  image: picture(`/lobbyHeroes/${name}.svg`),
  button: null,
  contest: null,
  ...more,
})

export const lobby: Area = (app, backend) => {
  // The statuses come unchecked from the caller: anything but an array finds no contests instead
  // of failing. The result keeps the order of the map, and the picks of a first contest below
  // depend on that order.
  const contestsWith = (statuses: unknown): Contest[] =>
    [...backend.world.fantasy.contests.values()].filter(
      ({status}) => Array.isArray(statuses) && statuses.includes(status),
    )

  const heroContest = (contest: Contest) => ({
    _id: contest._id,
    title: contest.title,
    subtitle: contest.subtitle ?? null,
    type: contest.type,
    renderType: contest.renderType,
    scheduled: contest.scheduled.toISOString(),
    entriesCount: entriesCount(backend, contest),
    prize: contest.prizes,
    // Where the contest opens: at its first tab.
    section: null,
    league: null,
    periodClassifier: null,
    statistic: null,
  })

  /** An administrator's picture for a hero replaces its own. */
  function heroImage(name: string) {
    const {changes} = backend.world.configuration
    // A change without heroes, or without this name, gives an empty list, which flatMap drops.
    // What remains are the paths in the order of the changes, and the last one wins: first a.svg,
    // then an unrelated change, then b.svg leads to b.svg.
    const paths = changes.flatMap(change => {
      const {heroes} = change as {heroes?: Record<string, string>}
      return heroes?.[name] ?? []
    })
    const path = paths.at(-1)
    return path ? {image: picture(path)} : {}
  }

  // The wheel hero appears only when a wheels contest has one of the wanted statuses. The other
  // two are there in any case and keep priorities 2 and 3.
  function heroes(statuses: unknown) {
    const wheels = contestsWith(statuses).find(
      ({renderType}) => renderType === 'wheels',
    )
    return [
      ...(wheels
        ? [
            hero('rondel', 'contest', 1, {
              contest: heroContest(wheels),
            }),
          ]
        : []),
      hero('deposit', 'deposit', 2, heroImage('deposit')),
      hero('referAFriend', 'referAFriend', 3, heroImage('referAFriend')),
    ]
  }

  function shared({variables}: GraphQLRequest) {
    // Read with get rather than walletOf, so that a look at the lobby creates no wallet. Somebody
    // without a wallet counts as not having deposited.
    const wallet = backend.world.fantasy.wallets.get(String(variables.userId))
    return {
      lobbyHeroes: heroes(variables.contestStatuses),
      depositCTA: {image: picture('/promotions/deposit-invitation.svg')},
      depositHistory: {hasDeposited: wallet?.hasDeposited ?? false},
    }
  }

  backend.operations.add({
    GetLobbyData: asked => {
      bearerOf(backend, asked.request)
      const contests = contestsWith(asked.variables.contestStatuses)
      return {contests: contests.map(card), ...shared(asked)}
    },

    GetLobbySections: asked => {
      bearerOf(backend, asked.request)
      const contests = contestsWith(asked.variables.contestStatuses)
      // The two sections split on this one test, so a contest lands in exactly one of them.
      const isFree = ({minEntryFee}: Contest) => minEntryFee === 0
      // The type and the title key are separate because they can differ: the freeToPlay section
      // carries the pickEm title.
      const section = (type: string, title: string, own: Contest[]) => ({
        type,
        title: {i18nKey: `lobby.sectionTitle.${title}`},
        contests: own.map(contest => ({
          ...card(contest),
          __typename:
            contest.type === 'progressiveElimination'
              ? 'ProgressiveEliminationContest'
              : 'PickEmContest',
          prize: contest.prizes,
          entriesCount: entriesCount(backend, contest),
          scheduled: contest.scheduled.toISOString(),
        })),
      })
      return {
        lobbySections: [
          section(
            'evergreen',
            'evergreen',
            contests.filter(contest => !isFree(contest)),
          ),
          section('freeToPlay', 'pickEm', contests.filter(isFree)),
        ],
        ...shared(asked),
      }
    },

    GetSingleContestLobby: asked => {
      bearerOf(backend, asked.request)
      // With three matches the first is active and the other two are additional. With none, the
      // active contest is null and the list is empty.
      const [first, ...others] = contestsWith(asked.variables.contestStatuses)
      return {
        singleContest: {
          activeContest: first ? card(first) : null,
          additionalContests: others.map(card),
        },
        depositHistory: shared(asked).depositHistory,
      }
    },
  })

  app.get('/api/v1/lobby/pickEm', async request => {
    bearerOf(backend, request)
    const contests = contestsWith(listOf(request.query, 'contestStatuses'))
    const shown = contests.find(({renderType}) => renderType === 'multiLine')
    // Without a squad contest the advertisement stays undefined and drops out of the JSON, whereas
    // a missing contestId is sent as null.
    const other = contests.find(({renderType}) => renderType === 'squad')
    return {
      data: {
        contestId: shown?._id ?? null,
        contestAdvertisement: other && {
          image: picture(`/advertisements/${other._id}.svg`),
          contestId: other._id,
          renderType: other.renderType,
          league: 'nba',
          statistic: 'POINTS',
          periodClassifier: 'fullGame',
        },
      },
    }
  })
}
