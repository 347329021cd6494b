/*
 * Reads or asks for the phone's notification permission; `permissionResult` turns a refusal that
 * can't be asked again into "blocked".
 */
import {permissionResult} from '@platform/permissions/types'
import {getPermissionsAsync, requestPermissionsAsync} from 'expo-notifications'
import type {NotificationPermission} from './types'

export const notificationPermission: NotificationPermission = {
  check: async () => permissionResult(await getPermissionsAsync()),
  request: async () =>
    permissionResult(
      await requestPermissionsAsync({
        ios: {allowAlert: true, allowBadge: true, allowSound: true},
      }),
    ),
}
