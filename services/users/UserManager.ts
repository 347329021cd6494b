/*
 * Offers the listed methods of UserService to the app through the shared managerOver base;
 * getUserType is not among them.
 */
import {managerOver} from '@services/registry/managerOver'
import type {UserService} from './UserService'

export class UserManager extends managerOver<UserService>()('userService', [
  'getUserId',
  'getUser',
  'deleteUser',
  'getGroup',
  'getGroups',
  'leaveGroup',
  'createGroup',
  'patchUser',
  'getFavorite',
  'getReferralLink',
  'uploadProfilePicture',
  'joinGroup',
  'getUsersView',
  'createGroupInvite',
  'getGroupInvites',
]) {}
