import type {GolfServiceResult, ServiceError} from '@services/shared/results'

/** A request without any answer reads like a refusal without a code. */
export const orLost = <Body extends object>(
  asking: Promise<GolfServiceResult<Body>>,
): Promise<GolfServiceResult<Body>> =>
  asking.catch(() => ({error: {}}) as GolfServiceResult<Body>)

/** Whether the server may have done the work nevertheless. */
export const mayBeDone = ({statusCode = 0}: ServiceError): boolean =>
  statusCode === 0 || statusCode >= 500
