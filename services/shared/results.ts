import type {HttpMethod} from './enums'

/** Why the server refused a request; the code reads like "usr.61". */
export type ServiceError = {
  errorCode?: string
  /** The HTTP status. */
  statusCode?: number
  errorMessage?: string
}

/**
 * What a call of the golf back-end resolves to: the answer's body, or its
 * refusal. Every field of a body may be missing, so readers guard each one.
 */
export type GolfServiceResult<Body extends object = object> =
  | (Partial<Body> & {error?: undefined})
  | ({[Field in keyof Body]?: undefined} & {error: ServiceError})

/** The body of a paged answer. */
export type Paged<Body extends object> = Body & {
  _metadata: {hasMoreResults: boolean}
}

export type GolfServiceRequest = {
  type: HttpMethod | 'GRAPHQL'
  /** Relative to the API's address, or a whole address. */
  path: string
  bodyParams?: unknown
}
