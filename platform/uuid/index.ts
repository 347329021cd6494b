import {getRandomValues} from 'expo-crypto'
import {v4} from 'uuid'

// Phones have no `crypto` of their own, the runtime of the tests does.
const source = globalThis.crypto ?? {getRandomValues}

/** A new id, version 4. */
export const makeUUID = (): string =>
  v4({random: source.getRandomValues(new Uint8Array(16))})
