/*
 * Offers the contest service's reads to the rest of the app; the names listed are methods of that
 * service, so renaming one there means renaming it here too.
 */
import {managerOver} from '@services/registry/managerOver'
import type {ContestService} from './ContestService'

export class ContestManager extends managerOver<ContestService>()(
  'contestService',
  [
    'getContest',
    'getContests',
    'getActiveContests',
    'getClosedContests',
    'getUpcomingContests',
    'getAllContests',
    'getLeaderboard',
    'getLeaderboardPaginated',
    'getLeaderboardScoreGroup',
    'getQuestions',
    'getQuestionWithJson',
    'getChoices',
    'getScoreboards',
    'getContestScoreboards',
    'getScoreboard',
    'getPrizes',
    'getEntriesCountsForGroups',
  ],
) {}
