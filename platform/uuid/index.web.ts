import {v4} from 'uuid'

/** A new id, version 4. */
export const makeUUID = (): string => v4()
