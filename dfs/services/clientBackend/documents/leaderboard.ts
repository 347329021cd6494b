/*
 * Holds the queries and answer types for a contest's leaderboard, whole or for a single score.
 * Both select the same scoreGroup fragment and share the ScoreGroup type, so a change to the
 * fragment must be matched in that type and affects both answers.
 */
import type {LeaderboardTypes} from '@dfs/enums/contests'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ImageDescriptor} from '@dfs/store/records'
import {scoreGroup} from './fragments'

export type ScoreGroup = {
  score: number
  title?: I18NType
  scoring?: I18NType
  winnings?: I18NType
  users: {
    userId: string
    username: string
    entryId: string
    image?: ImageDescriptor
  }[]
}

export type LeaderboardData = {
  leaderboard?: {
    type: LeaderboardTypes
    contestId: string
    groupId?: string
    pass: number
    scoreGroups: ScoreGroup[]
  }
}

export type LeaderboardScoreGroupData = {
  leaderboardScoreGroup?: ScoreGroup
}

export const leaderboard = {
  operationName: 'Leaderboard',
  query: `
    query Leaderboard(
      $groupId: ID
      $type: LeaderboardTypes
      $pass: Float!
      $contestId: ID!
    ) {
      leaderboard(
        contestId: $contestId
        groupId: $groupId
        pass: $pass
        type: $type
      ) {
        type contestId groupId pass
        scoreGroups ${scoreGroup}
      }
    }
  `,
}

/**
 * $score is an Int, so a whole number such as 12 is accepted and 12.5 is refused, although the
 * TypeScript type is just number. $pass is a Float and takes either.
 */
export const leaderboardScoreGroup = {
  operationName: 'LeaderboardScoreGroup',
  query: `
    query LeaderboardScoreGroup(
      $groupId: ID
      $type: LeaderboardTypes
      $pass: Float!
      $contestId: ID!
      $score: Int!
    ) {
      leaderboardScoreGroup(
        contestId: $contestId
        groupId: $groupId
        pass: $pass
        type: $type
        score: $score
      ) ${scoreGroup}
    }
  `,
}
