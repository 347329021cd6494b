/**
 * Holds the fixed strings and numbers that requests are built with and answers are compared
 * against: method names, the back-end's error codes, HTTP statuses and the messages of thrown
 * errors. `request` compares a status with the status table and looks a failed one up among the
 * messages, so those two tables have to fit each other.
 */
export const HTTP_METHODS = {
  delete: 'DELETE',
  get: 'GET',
  graphQL: 'GRAPHQL',
  patch: 'PATCH',
  post: 'POST',
} as const

/** The game's back-end has its own; elsewhere in the app the same codes differ. */
export const ERROR_CODES = {
  UNKNOWN_ERROR: 'core.1',
  NOT_IMPLEMENTED: 'core.2',
  VALIDATION_FAILED: 'core.3',
  NOT_AUTHORIZED: 'core.4',
  NOT_AUTHENTICATED: 'core.5',
  INVALID_ENDPOINT_CONFIGURATION: 'core.6',
  JWT_MISSING: 'core.7',
  JWT_SIGNATURE_ERROR: 'core.8',
  INCORRECT_CONFIGURATION: 'core.9',
  SERVICE_TOKEN_NOT_AUTHORIZED: 'core.10',
  JWT_EXPIRED: 'core.11',
  EVENT_BUS_ERROR: 'core.12',
  JWT_CERTIFICATE_MISSING: 'core.13',
  ERROR_INITIALIZING_CHASSIS: 'core.14',
} as const

/** No screen uses it. @public */
export const AUTH_ERROR_CODES = {EXPIRED_REFRESH_TOKEN: 'auth.3'} as const

/** The token itself is bad. */
export const LOGOUT_ERROR_CODES: readonly unknown[] = [
  ERROR_CODES.JWT_MISSING,
  ERROR_CODES.JWT_CERTIFICATE_MISSING,
  ERROR_CODES.JWT_SIGNATURE_ERROR,
  ERROR_CODES.NOT_AUTHENTICATED,
]

/**
 * 202 has no entry, and `request` ends such an answer as a failure even though it is below 400.
 */
export const STATUS_CODES = {
  SUCCESS_OK: 200,
  SUCCESS_CREATED: 201,
  SUCCESS_NO_CONTENT: 204,
  BAD_REQUEST: 400,
  NOT_AUTHORIZED: 401,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  SERVER_ERROR: 500,
} as const

/**
 * The numeric keys are statuses: a 404 without a bad-token code reads `Not found`, while a 503 has
 * no key here and falls back to `Something went wrong`.
 */
export const NETWORK_ERRORS = {
  GRAPHQL_DATA:
    'graphQL: A data object containing operationName and query is required.',
  GRAPHQL_OPERATION_NAME: 'graphQL: An operationName is required.',
  GRAPHQL_QUERY: 'graphQL: A query is required.',
  INVALID_TOKEN: 'Invalid token',
  MISSING_ACCESS_TOKEN: 'Missing access token',
  MISSING_REFRESH_TOKEN: 'Missing refresh token',
  REFRESH_TOKEN_FAILED: 'Failed to refresh access token',
  SOMETHING_WENT_WRONG: 'Something went wrong',
  400: 'Bad request',
  401: 'Not authorized',
  403: 'Forbidden',
  404: 'Not found',
  500: 'Server error',
} as const
