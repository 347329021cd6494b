import type {FantasyEntry} from '@dfs/store/records'

export const entryKey = ({_id}: FantasyEntry, index: number) =>
  `${_id}-${index}`

/** Tiles of one make look alike and can be used again for each other. */
export const entryMake = ({type, contestRenderType}: FantasyEntry) =>
  `${type}:${contestRenderType}`
