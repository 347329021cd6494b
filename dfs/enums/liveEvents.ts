import type {ValueOf} from './valueOf'

/** What the client back-end’s stream is asked for. */
export const SSEChannels = {
  contestUpdates: 'contestUpdates',
} as const
export type SSEChannels = ValueOf<typeof SSEChannels>

export const SSEvents = {
  cbeContestUpdated: 'cbeContestUpdated',
} as const
export type SSEvents = ValueOf<typeof SSEvents>
