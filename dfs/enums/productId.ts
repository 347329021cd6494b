import {getConfig} from '@dfs/setup/environments'

/** The edition that runs. */
export const productId: string = getConfig().product
