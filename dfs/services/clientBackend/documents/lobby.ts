/*
 * Holds the three GraphQL reads behind the lobby, each an operation name with its query text, and
 * the types of their answers. Nothing is sent from here. Shared selections are pasted in as plain
 * text when the module loads, so a change to `hero` or `deposits` alters both queries that list
 * lobby heroes. The compiler does not compare a query with its type, so a new field has to be
 * added to both by hand.
 */
import type {
  FantasyContest,
  ImageDescriptor,
  LobbyHero,
  LobbySection,
} from '@dfs/store/records'
import {image, key, lobbyCard, text} from './fragments'

/**
 * Both levels are optional, so `hasDeposited` may come out undefined as well as true or false.
 */
type DepositHistory = {depositHistory?: {hasDeposited?: boolean}}

type LobbyExtras = DepositHistory & {
  lobbyHeroes: LobbyHero[]
  depositCTA?: {image?: ImageDescriptor}
}

export type LobbyData = LobbyExtras & {contests: FantasyContest[]}

export type SectionedLobbyData = LobbyExtras & {lobbySections: LobbySection[]}

/**
 * Builds on the deposit history alone, because its query asks for no heroes and no deposit banner.
 */
export type SingleContestLobbyData = DepositHistory & {
  singleContest?: {
    activeContest?: FantasyContest
    additionalContests: FantasyContest[]
  }
}

const hero = `
  type status priority action isUrlExternal url
  image ${image}
  button { marginTop width height }
`

/**
 * Uses `$userId` without declaring it, so a query that includes this text must declare that
 * variable itself.
 */
const deposits = `
  depositCTA {
    image ${image}
  }
  depositHistory(userId: $userId) { hasDeposited }
`

export const lobbyData = {
  operationName: 'GetLobbyData',
  query: `
    query GetLobbyData(
      $contestStatuses: [ContestStatus!]!
      $imageType: ContestLobbyImageType!
      $userId: ID
    ) {
      contests(statuses: $contestStatuses) {
        _id title status type renderType
        lobby(imageType: $imageType) {
          title ${text}
          image ${image}
        }
      }
      lobbyHeroes(contestStatuses: $contestStatuses) {
        ${hero}
        contest {
          _id title type renderType section league periodClassifier
          statistic
        }
      }
      ${deposits}
    }
  `,
}

/**
 * `$userId` is required here but may be null in the other two queries. The contests are of several
 * types: the inline fragments ask for `prize` with the group's id, and `__typename` tells the
 * types apart.
 */
export const lobbySections = {
  operationName: 'GetLobbySections',
  query: `
    query GetLobbySections(
      $contestStatuses: [ContestStatus!]!
      $groupId: String
      $userId: ID!
    ) {
      lobbySections(statuses: $contestStatuses) {
        type
        title ${key}
        contests {
          __typename _id title subtitle status type renderType
          lobby {
            title ${text}
            image ${image}
          }
          ... on PickEmContest {
            prize(groupId: $groupId) { type prize }
            entriesCount(groupId: $groupId) scheduled
          }
          ... on ProgressiveEliminationContest {
            prize(groupId: $groupId) { type prize }
            scheduled waitingRoomTime
          }
        }
      }
      lobbyHeroes(contestStatuses: $contestStatuses) {
        ${hero}
        contest {
          _id title type renderType section league periodClassifier
          statistic scheduled subtitle entriesCount
          prize { type prize }
        }
      }
      ${deposits}
    }
  `,
}

export const singleContestLobby = {
  operationName: 'GetSingleContestLobby',
  query: `
    query GetSingleContestLobby(
      $contestStatuses: [ContestStatus!]!
      $userId: ID
    ) {
      singleContest(statuses: $contestStatuses) {
        activeContest ${lobbyCard}
        additionalContests ${lobbyCard}
      }
      depositHistory(userId: $userId) { hasDeposited }
    }
  `,
}
