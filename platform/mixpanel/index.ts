import {record} from '@platform/recorder'

const VENDOR = 'mixpanel'

export type MixpanelClient = ReturnType<typeof createMixpanel>

/** Product analytics with profiles, for the project that the token names. */
export function createMixpanel(token: string) {
  return {
    async init(): Promise<void> {
      record(VENDOR, 'init', {token})
    },
    track(name: string, payload?: unknown): void {
      record(VENDOR, 'track', {name, payload})
    },
    identify(id: string): void {
      record(VENDOR, 'identify', {id})
    },
    /** What follows is nobody's until the next one is identified. */
    reset(): void {
      record(VENDOR, 'reset')
    },
    /** Fields of the identified player's profile, such as "$name". */
    setProfile(fields: Record<string, unknown>): void {
      record(VENDOR, 'setProfile', fields)
    },
  }
}
