import {NetworkingError} from '@dfs/errors/NetworkingError'

const WRONG_CODE = 'usr.1'
const EXPIRED_CODE = 'usr.2'

/** Whether a code from a message was wrong or too old, and another one would do. */
export const isCodeRefused = (failure: unknown): boolean =>
  failure instanceof NetworkingError &&
  [WRONG_CODE, EXPIRED_CODE].includes(String(failure.errorCode))
