import type {GolfServiceResult, ServiceError} from './results'

/** The server gave no answer, but a refusal or word of its trouble. */
export class ServiceFailure extends Error {
  readonly statusCode?: number
  readonly errorCode?: string

  constructor({statusCode, errorCode}: ServiceError) {
    super(`The server answered with status ${statusCode ?? 'unknown'}`)
    this.statusCode = statusCode
    this.errorCode = errorCode
  }
}

/** For a read, which asks again after a failure: what the server answers, unless that is one. */
export async function answered<Result extends GolfServiceResult>(
  asking: Promise<Result>,
): Promise<Exclude<Result, {error: ServiceError}>> {
  const result = await asking
  if (result.error) throw new ServiceFailure(result.error)
  return result as Exclude<Result, {error: ServiceError}>
}
