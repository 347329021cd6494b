/*
 * Offers reading entries and placing wagers, passing the calls on to the service given as
 * entriesService.
 */
import {managerOver} from '@services/registry/managerOver'
import type {EntriesService} from './EntriesService'

export class EntriesManager extends managerOver<EntriesService>()(
  'entriesService',
  [
    'getEntry',
    'getContestUserEntries',
    'getUserEntries',
    'getContestEntriesByGroups',
    'submitPicks',
    'editEntry',
    'submitWagers',
  ],
) {}
