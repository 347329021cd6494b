import {storage} from '@platform/storage'
import {makeUUID} from '@platform/uuid'
import {expo as app} from '../../app.json'
import type {Device} from './types'

export type {Device}

const KEY = 'device.uniqueId'

async function readId(): Promise<string> {
  const known = await storage.getItem(KEY)
  if (known) return known
  const made = makeUUID().replaceAll('-', '')
  await storage.setItem(KEY, made)
  return made
}

let id: Promise<string> | undefined
/** One for each browser profile, also when two ask at once. */
function uniqueId(): Promise<string> {
  id ??= readId()
  return id
}

export const device: Device = {
  appName: app.name,
  appVersion: app.version,
  // A page is always the newest build.
  appBuildNumber: '1',
  systemVersion: '',
  manufacturer: 'browser',
  hardwareId: 'browser',
  model: 'browser',
  isTablet: false,
  isTV: false,
  isEmulator: false,
  hasNotch: false,
  uniqueId,
  firstInstallTime: async () => null,
}
