import {NetworkingError} from '@dfs/errors/NetworkingError'
import {GENERIC_FAILURE} from '@dfs/networking/failures'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import {useAsyncCallback} from './useAsyncCallback'

/** In milliseconds: by then whoever waits learns that nothing has come yet. It still will. */
const LONGEST_WAIT = 5000

/** An action that reads into the store what the subject is of. */
export const useFetch = <Given extends unknown[]>(
  subject: (...given: Given) => Subject<unknown>,
) =>
  useAsyncCallback(
    async (...given: Given) => {
      const isThere = readNow(subject(...given)).then(() => true)
      if (await inTime(isThere, LONGEST_WAIT, false)) return {error: null}
      // Should it be refused yet, that is still to be reported.
      start(isThere)
      return {error: new NetworkingError(GENERIC_FAILURE)}
    },
    [subject],
  )
