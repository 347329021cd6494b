import {LibrarySetup} from '@dfs/setup/LibrarySetup'

/**
 * The edition that runs. Apart from the other tables, since it needs the library's
 * set-up when it loads.
 */
export const productId: string = LibrarySetup.getInstance().envConfig().product
