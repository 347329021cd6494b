import type {PermissionResult} from '@platform/permissions/types'
import {answerOf, record} from '@platform/recorder'
import type {NotificationPermission} from './types'

const RESULTS: Record<globalThis.NotificationPermission, PermissionResult> = {
  granted: 'granted',
  denied: 'blocked',
  default: 'denied',
}

const canAsk = () => typeof Notification !== 'undefined'

const prepared = () =>
  answerOf<PermissionResult | undefined>('permissions.notifications', undefined)

async function check(): Promise<PermissionResult> {
  const browser = canAsk() ? RESULTS[Notification.permission] : 'unavailable'
  return prepared() ?? browser
}

async function request(): Promise<PermissionResult> {
  record('notificationPermission', 'request')
  const answer = prepared()
  if (answer) return answer
  return canAsk() ? RESULTS[await Notification.requestPermission()] : check()
}

export const notificationPermission: NotificationPermission = {
  check,
  request,
}
