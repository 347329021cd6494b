import {rememberPlayer} from './signedInUser'

/**
 * For a press that moves money: one attempt of its kind at a time in the whole app,
 * since two screens may offer the same. A new one gives up what still waits for the
 * player, and none begins while one is on its way to the server.
 */
export function makeAttempts() {
  let newest: object | undefined
  /** What is on its way keeps only its own player from another one. */
  let isPlacing = () => false

  return function begin() {
    if (isPlacing()) return
    const own = {}
    newest = own
    const isSamePlayer = rememberPlayer()
    const isWanted = () => newest === own && isSamePlayer()

    return {
      isSamePlayer,
      isWanted,

      /** Tells whether it is on its way to the server, where it goes on. */
      giveUp(): boolean {
        const wasWanted = isWanted()
        if (newest === own) newest = undefined
        return wasWanted && isPlacing()
      },

      /** Resolves to nothing when the player no longer wants the answer. */
      async place<Result>(
        send: () => Promise<Result>,
      ): Promise<Result | undefined> {
        if (isPlacing() || !isWanted()) return
        isPlacing = isSamePlayer
        try {
          const result = await send()
          return isSamePlayer() ? result : undefined
        } finally {
          if (isPlacing === isSamePlayer) isPlacing = () => false
        }
      },
    }
  }
}

export type Attempt = NonNullable<ReturnType<ReturnType<typeof makeAttempts>>>
