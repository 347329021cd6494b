import {rememberPlayer} from '@dfs/services/signedInUser'

let newest: object | undefined
let isPlacing = false

/**
 * The one attempt at a paid entry in the whole app, since two screens may show the
 * same picks: a new one gives up what still waits for the player, and none begins
 * while an entry is being placed.
 */
export function beginPaidAttempt() {
  if (isPlacing) return
  const own = {}
  newest = own
  const isSamePlayer = rememberPlayer()
  const isWanted = () => newest === own && isSamePlayer()

  return {
    isWanted,

    /** What is on its way to the server goes on. */
    giveUp(): void {
      if (newest === own) newest = undefined
    },

    /** Resolves to nothing when the player no longer wants the answer. */
    async place<Result>(
      send: () => Promise<Result>,
    ): Promise<Result | undefined> {
      if (isPlacing || !isWanted()) return
      isPlacing = true
      try {
        const result = await send()
        return isSamePlayer() ? result : undefined
      } finally {
        isPlacing = false
      }
    },
  }
}

export type PaidAttempt = NonNullable<ReturnType<typeof beginPaidAttempt>>
