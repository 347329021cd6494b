import type {ServiceError} from './results'

const TIMEOUT = 408

/** Whether the server may have done what was asked, though no answer says so. */
export const mayBeDone = ({statusCode = 0}: ServiceError): boolean =>
  statusCode === 0 || statusCode === TIMEOUT || statusCode >= 500

/** What the server refused, or nothing. It throws when that can't be known. */
export function refusalOf({
  error,
}: {
  error?: ServiceError
}): ServiceError | undefined {
  if (error && mayBeDone(error)) throw new Error('Nobody knows what was done')
  return error
}
