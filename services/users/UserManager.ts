import {managerOver} from '@services/registry/managerOver'
import type {UserService} from './UserService'

export class UserManager extends managerOver<UserService>()('userService', {
  getUserId: [],
  getUserToken: [],
  setUserId: ['userId'],
  setUserToken: ['accessToken'],
  getUser: ['view', 'apiVersion'],
  deleteUser: ['apiVersion'],
  getGroup: ['groupId', 'apiVersion'],
  getGroups: ['groupIds', 'statuses', 'page', 'count', 'apiVersion'],
  leaveGroup: ['apiVersion', 'groupId', 'userId'],
  createGroup: [
    'apiVersion',
    'userManaged',
    'groupName',
    'accessLevel',
    'userIds',
  ],
  patchUser: ['imageId', 'apiVersion', 'dataFields'],
  getFavorite: ['favoriteId', 'type'],
  getReferralLink: [],
  uploadProfilePicture: ['requestBody', 'userId'],
  joinGroup: ['apiVersion', 'code', 'inviteId'],
  getUsersView: ['apiVersion', 'userIds', 'view'],
  createGroupInvite: [
    'type',
    'groupId',
    'emailAddress',
    'username',
    'code',
    'maxAcceptance',
    'expirationDate',
    'apiVersion',
  ],
  getGroupInvites: ['groupId', 'type', 'apiVersion'],
}) {}
