/*
 * Takes an answer prepared in the recorder first, and otherwise the browser's own, mapped to the
 * app's results.
 */
import {inTime} from '@platform/async/inTime'
import type {PermissionResult} from '@platform/permissions/types'
import {answerOf, record} from '@platform/recorder'
import type {NotificationPermission} from './types'

const LONGEST_WAIT_MS = 12_000

/**
 * The browser's "default" is undecided and so becomes "denied", which may be asked again; its
 * "denied" becomes "blocked".
 */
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
  // A prepared answer ends the request here, so the browser shows no question.
  const answer = prepared()
  if (answer) return answer
  if (!canAsk()) return check()
  const asking = Notification.requestPermission()
  // A player may leave the browser's question standing.
  return RESULTS[await inTime(asking, LONGEST_WAIT_MS, 'default' as const)]
}

export const notificationPermission: NotificationPermission = {
  check,
  request,
}
