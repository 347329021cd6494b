import type {NetworkingErrorDetails} from '@dfs/errors/NetworkingError'

/**
 * Error details for failures that bring no usable explanation of their own.
 */
export const GENERIC_FAILURE = {
  name: 'Error',
  message: 'Something went wrong. Please try again later.',
  errorCode: 2,
} as const satisfies NetworkingErrorDetails
