import {NetworkingError} from './NetworkingError'

/** Its player has gone: what came of it is nothing for whoever is there now. */
export class PlayerLeftError extends NetworkingError {}
