import type {FantasyEntry} from '@dfs/store/records'
import {styles, TILE_HEIGHT} from './styles'

/** What every list of entries has in common. */
export const entryRows = {
  rowKey: ({_id}: FantasyEntry, index: number) => `${_id}-${index}`,
  /** Tiles of one make look alike and can be used again for each other. */
  rowType: ({type, contestRenderType}: FantasyEntry) =>
    `${type}:${contestRenderType}`,
  estimatedRowSize: TILE_HEIGHT,
  contentStyle: styles.list,
}
