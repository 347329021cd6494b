import {managerOver} from '@services/registry/managerOver'
import type {GroupService} from './GroupService'

export class GroupManager extends managerOver<GroupService>()('groupService', {
  init: ['baseURL'],
  getGroup: ['apiVersion', 'groupId'],
  getGroups: ['apiVersion', 'groupIds', 'statuses', 'types', 'contestIds'],
  getGroupsForSubContest: ['apiVersion', 'contestId'],
  createGroup: [
    'apiVersion',
    'userManaged',
    'type',
    'groupName',
    'accessLevel',
    'details',
    'manager',
    'registrationSettings',
  ],
  editGroupName: ['apiVersion', 'groupId', 'groupName'],
  patchGroupRegSettings: ['apiVersion', 'groupId', 'registrationSettings'],
  patchGroupDetails: ['apiVersion', 'groupId', 'details'],
  activateMatchupGroup: ['apiVersion', 'groupId'],
  repeatGroup: ['apiVersion', 'groupId'],
  editDisplayName: ['apiVersion', 'groupId', 'userId', 'displayName'],
  getMembershipForUser: ['apiVersion', 'groupId', 'userId'],
  getGroupMemberships: ['apiVersion', 'groupIds', 'groupStatuses'],
  getAllMembershipsForUser: ['apiVersion', 'userId', 'groupStatuses'],
  getGroupMatchups: ['apiVersion', 'groupId'],
  getGroupMatchupsForContest: ['apiVersion', 'groupId', 'contestId'],
  getSeasonLongLeaderboard: ['apiVersion', 'groupId', 'type'],
}) {}
