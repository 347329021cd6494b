/*
 * Builds a manager over `PeltoLogoutService` with `logOut` as its call.
 */
import {managerOver} from '@services/registry/managerOver'
import type {PeltoLogoutService} from './PeltoLogoutService'

export class LogOutManager extends managerOver<PeltoLogoutService>()(
  'logOutService',
  {logOut: []},
) {}
