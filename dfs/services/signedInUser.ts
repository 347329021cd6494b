import {store} from '@dfs/store'

/** Read anew for each request: the player may have changed. */
export const getUserId = () => store.getState().authentication.userId

/**
 * For work that waits: what it gives tells whether the player who began it is still
 * the one who is signed in. An answer for anybody else must change nothing.
 */
export function rememberPlayer(): () => boolean {
  const userId = getUserId()
  return () => getUserId() === userId
}
