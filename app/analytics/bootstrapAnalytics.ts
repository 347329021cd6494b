/*
 * Decides which sinks the shared event logger gets. An emulator is switched to the console and
 * gets no sinks; any other device gets four at once, and Mixpanel after them if the config has a
 * token.
 */
import {analytics} from '@platform/analytics'
import {crashReporter} from '@platform/crashReporter'
import {eventLogger} from '@platform/eventLogger'
import {kochava} from '@platform/kochava'
import {createMixpanel} from '@platform/mixpanel'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import {isSimulator} from './isSimulator'

/** Says who hears the app's events and errors. */
export async function bootstrapAnalytics({
  mixpanelToken,
}: CurrentConfig): Promise<void> {
  if (await isSimulator()) {
    // biome-ignore lint/correctness/useHookAtTopLevel: no hook, despite its name
    eventLogger.useConsole()
    return
  }
  // If one registration fails, the whole call rejects and Mixpanel is not reached.
  await Promise.all([
    eventLogger.registerSink('crashlytics-error', crashReporter),
    eventLogger.registerSink('crashlytics-log', crashReporter),
    eventLogger.registerSink('firebase', analytics),
    eventLogger.registerSink('kochava', kochava),
  ])
  if (!mixpanelToken) return
  const client = createMixpanel(mixpanelToken)
  // init runs on what registerSink resolves to, so registering has to come first.
  await (await eventLogger.registerSink('mixpanel', client)).init()
}
