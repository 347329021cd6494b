import {type EventError, isEventError} from './EventError'
import type {AnalyticsEvent, EventData} from './EventGenerator'
import {EventGeneratorRegistry} from './EventGeneratorRegistry'

type Endpoint = {eventApiHost?: string | null; eventPath?: string | null}

/** Builds events and posts them to the back-end. */
export class EventClient extends EventGeneratorRegistry {
  private readonly apiUrl: string

  constructor({
    eventApiHost = 'UNSPECIFIED_HOST',
    eventPath = '/api/v1/events/',
  }: Endpoint = {}) {
    super()
    this.apiUrl = `${eventApiHost}${eventPath}`
  }

  getApiUrl(): string {
    return this.apiUrl
  }

  /** An event that can't be built is returned as its error and not sent. */
  async postEvent({
    authToken,
    eventType,
    eventData,
  }: {
    authToken: string | null
    eventType: string
    eventData?: EventData
  }): Promise<Response | EventError | null> {
    const event = this.getEvent(eventType, eventData)
    if (isEventError(event)) return event
    return this._postEvents({authToken, events: [event]})
  }

  /** Nothing when no answer came: a lost event isn't worth a second try. */
  async _postEvents({
    authToken,
    events,
  }: {
    authToken: string | null
    events: readonly AnalyticsEvent[]
  }): Promise<Response | null> {
    try {
      // Fails without a host, which a browser would replace by the page's own.
      const {href} = new URL(this.apiUrl)
      return await fetch(href, {
        method: 'POST',
        headers: {
          Authorization: `Bearer ${authToken}`,
          'Content-Type': 'application/json',
        },
        body: JSON.stringify({events}),
      })
    } catch {
      return null
    }
  }
}
