import matchups from '@dfs/assets/howToPlay/matchups.png'
import matchupsOstrel from '@dfs/assets/howToPlay/matchups_ostrel.png'
import multiLine from '@dfs/assets/howToPlay/multiLine.png'
import multiLineOstrel from '@dfs/assets/howToPlay/multiLine_ostrel.png'
import multiLineFtue from '@dfs/assets/howToPlay/multiLineFtue.png'
import multiLineFtueOstrel from '@dfs/assets/howToPlay/multiLineFtue_ostrel.png'
import overUnder from '@dfs/assets/howToPlay/overUnder.png'
import overUnderOstrel from '@dfs/assets/howToPlay/overUnder_ostrel.png'
import {Products} from '@dfs/enums/products'
import {Product} from '@dfs/setup/Product'

/** Built in, for what the configuration doesn't name. */
export const pictures = Product.select({
  [Products.ostrel]: {
    primer: [overUnderOstrel, matchupsOstrel],
    multiLine: multiLineOstrel,
    multiLineFtue: multiLineFtueOstrel,
  },
  default: {primer: [overUnder, matchups], multiLine, multiLineFtue},
})
