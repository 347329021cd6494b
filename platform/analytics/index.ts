/*
 * Passes product-analytics calls to the recorder under one vendor name, each with its method name
 * and arguments. The methods are async, so even a recorder that throws shows up as a rejected
 * promise, which the caller has to handle.
 */
import {record} from '@platform/recorder'

type Parameters = Record<string, unknown>

const VENDOR = 'analytics'

/** Product analytics. Each call may fail. */
export const analytics = {
  async logEvent(name: string, parameters?: Parameters): Promise<void> {
    record(VENDOR, 'logEvent', {name, parameters})
  },
  async logScreenView(screen: {
    screen_name: string
    screen_class: string
  }): Promise<void> {
    record(VENDOR, 'logScreenView', screen)
  },
  async logSearch(search: {search_term: string}): Promise<void> {
    record(VENDOR, 'logSearch', search)
  },
  async logSignUp(signUp: {method: string}): Promise<void> {
    record(VENDOR, 'logSignUp', signUp)
  },
  async setUserId(id: string | null): Promise<void> {
    record(VENDOR, 'setUserId', {id})
  },
  async setUserProperty(name: string, value: string | null): Promise<void> {
    record(VENDOR, 'setUserProperty', {name, value})
  },
  async setUserProperties(
    properties: Record<string, string | null>,
  ): Promise<void> {
    // The map is recorded as it is, from name to value, while `setUserProperty` records a `name`
    // and a `value` field.
    record(VENDOR, 'setUserProperties', properties)
  },
}
