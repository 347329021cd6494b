import {answerOf, record} from '@platform/recorder'

type FlagValue = boolean | number | string

let defaults: Record<string, FlagValue> = {}
let fetched: Record<string, FlagValue> = {}

const TRUE = /^(1|true|t|yes|y|on)$/i

function text(key: string): string {
  return String(fetched[key] ?? defaults[key] ?? '')
}

/** Switches that can be turned without a new version of the app. */
export const remoteFlags = {
  setMinimumFetchInterval(milliseconds: number): void {
    record('remoteFlags', 'setMinimumFetchInterval', {milliseconds})
  },
  /** What holds until a fetch brings something else. */
  setDefaults(values: Record<string, FlagValue>): void {
    defaults = values
  },
  async fetchAndActivate(): Promise<void> {
    record('remoteFlags', 'fetchAndActivate')
    fetched = answerOf('remoteFlags', {})
  },
  getBoolean: (key: string): boolean => TRUE.test(text(key)),
  getNumber: (key: string): number => Number(text(key)) || 0,
  getText: text,
}
