/*
 * Lets the app subscribe to opened links through the branch service.
 */
import {managerOver} from '@services/registry/managerOver'
import type {BranchService} from './BranchService'

export class BranchManager extends managerOver<BranchService>()(
  'branchService',
  ['subscribe'],
) {}
