import {NetworkingError} from './NetworkingError'

/** Nothing went wrong: the caller no longer wanted the answer. */
export class GivenUpError extends NetworkingError {}
