import {store} from '@dfs/store'

/** Read anew for each request: the player may have changed. */
export const getUserId = () => store.getState().authentication.userId
