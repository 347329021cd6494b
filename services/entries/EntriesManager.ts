import {managerOver} from '@services/registry/managerOver'
import type {EntriesService} from './EntriesService'

export class EntriesManager extends managerOver<EntriesService>()(
  'entriesService',
  {
    getEntry: ['entryId', 'contestId', 'pass', 'view', 'apiVersion'],
    getContestUserEntries: [
      'userId',
      'contestId',
      'status',
      'pass',
      'view',
      'apiVersion',
    ],
    getUserEntries: [
      'userId',
      'view',
      'pass',
      'statuses',
      'contestIds',
      'scope',
      'entryTypes',
      'apiVersion',
    ],
    getContestEntriesByGroups: ['apiVersion', 'contestId', 'groupIds', 'view'],
    submitPicks: [
      'contestId',
      'selections',
      'groupIds',
      'clientSessionId',
      'apiVersion',
    ],
    editEntry: [
      'contestId',
      'selections',
      'entryId',
      'clientSessionId',
      'seatData',
      'apiVersion',
    ],
    submitWagers: [
      'entryId',
      'contestId',
      'selections',
      'clientSessionId',
      'apiVersion',
    ],
  },
) {}
