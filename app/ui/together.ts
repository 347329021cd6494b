import {start} from '@platform/async/start'

/** What a screen knows of something that it reads, as the hooks of `platform/reads` tell it. */
export type ReadState = {
  isLoading: boolean
  isReading: boolean
  hasFailed: boolean
  readNow: () => unknown
}

/** Several reads as one. To try again asks only for those that have failed. */
export function together(...reads: readonly ReadState[]): ReadState {
  const failed = reads.filter(({hasFailed}) => hasFailed)
  return {
    isLoading: reads.some(({isLoading}) => isLoading),
    isReading: failed.some(({isReading}) => isReading),
    hasFailed: failed.length > 0,
    readNow() {
      for (const {readNow} of failed) start(readNow)
    },
  }
}
