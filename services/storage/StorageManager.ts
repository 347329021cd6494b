/*
 * Builds a manager over the storage service from its three method names.
 */
import {managerOver} from '@services/registry/managerOver'
import type {AsyncStorageService} from './AsyncStorageService'

export class StorageManager extends managerOver<AsyncStorageService>()(
  'storageService',
  ['setItem', 'getItem', 'removeItem'],
) {}
