import {readClaims} from '@platform/tokens/claims'

/** A renewal changes the access token, not the player. */
export const isSamePlayer = (one: string | null, other: string | null) =>
  !!one && !!other && readClaims(one)?.uid === readClaims(other)?.uid
