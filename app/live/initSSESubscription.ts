/*
 * Gives the manager its configuration and then subscribes one callback to one event; the narrowed
 * parameter type lets a caller pass any object that has just these two methods.
 */
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {SSESubscriptionManager} from '@services/sse/SSESubscriptionManager'

type Subscription = Parameters<SSESubscriptionManager['subscribe']>[0]

/** Follows one event of the contest updates. */
export function initSSESubscription(
  config: CurrentConfig,
  subscriptionManager: Pick<SSESubscriptionManager, 'init' | 'subscribe'>,
  {
    event,
    eventCallback,
  }: {event: Subscription['event']; eventCallback: Subscription['callback']},
): void {
  subscriptionManager.init({config})
  subscriptionManager.subscribe({event, callback: eventCallback})
}
