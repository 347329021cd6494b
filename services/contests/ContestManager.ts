import {managerOver} from '@services/registry/managerOver'
import type {ContestService} from './ContestService'

const FILTER = ['contestIds', 'view', 'labels', 'apiVersion'] as const
const SCOREBOARDS = ['contestId', 'pass', 'apiVersion'] as const

export class ContestManager extends managerOver<ContestService>()(
  'contestService',
  {
    getContest: ['contestId', 'view', 'apiVersion'],
    getContests: ['statuses', ...FILTER],
    getActiveContests: FILTER,
    getClosedContests: FILTER,
    getUpcomingContests: FILTER,
    getAllContests: FILTER,
    getLeaderboard: ['contestId', 'pass', 'type', 'apiVersion', 'groupId'],
    getLeaderboardPaginated: [
      'contestId',
      'pass',
      'type',
      'page',
      'count',
      'groupId',
      'apiVersion',
    ],
    getLeaderboardScoreGroup: [
      'contestId',
      'pass',
      'type',
      'score',
      'groupId',
      'apiVersion',
    ],
    getQuestions: [
      'contestId',
      'questionIds',
      'scope',
      'labels',
      'statuses',
      'view',
      'apiVersion',
    ],
    getQuestionWithJson: [
      'contestId',
      'questionId',
      'pass',
      'scope',
      'view',
      'apiVersion',
    ],
    getChoices: ['contestId', 'choiceIds', 'view', 'apiVersion'],
    getScoreboards: SCOREBOARDS,
    getContestScoreboards: SCOREBOARDS,
    getScoreboard: ['gameId', 'apiVersion'],
    getPrizes: ['apiVersion'],
    getEntriesCountsForGroups: ['contestId', 'groupIds', 'apiVersion'],
  },
) {}
