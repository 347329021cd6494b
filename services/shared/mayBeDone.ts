import type {ServiceError} from './results'

const TIMEOUT = 408

/** Whether the server may have done what was asked, though no answer says so. */
export const mayBeDone = ({statusCode = 0}: ServiceError): boolean =>
  statusCode === 0 || statusCode === TIMEOUT || statusCode >= 500
