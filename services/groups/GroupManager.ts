/*
 * Builds the group manager class from a list of GroupService method names.
 */
import {managerOver} from '@services/registry/managerOver'
import type {GroupService} from './GroupService'

/**
 * The first call only fixes the service type; the second takes the service's key and the method
 * names. The private patchGroup stays off the list.
 */
export class GroupManager extends managerOver<GroupService>()('groupService', [
  'init',
  'getGroup',
  'getGroups',
  'getGroupsForSubContest',
  'createGroup',
  'editGroupName',
  'patchGroupRegSettings',
  'patchGroupDetails',
  'activateMatchupGroup',
  'repeatGroup',
  'editDisplayName',
  'getMembershipForUser',
  'getGroupMemberships',
  'getAllMembershipsForUser',
  'getGroupMatchups',
  'getGroupMatchupsForContest',
  'getSeasonLongLeaderboard',
]) {}
