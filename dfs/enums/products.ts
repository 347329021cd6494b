import type {ValueOf} from './valueOf'

/** The editions that the library serves; "global" is the administrators’ one. */
export const Products = {
  vask_dfs: 'vask_dfs',
  ostrel: 'sports_ostrel',
  global: 'global',
  pembrin: 'pembrin',
  pelto: 'pelto',
  sarvik: 'sarvik',
  tolvane: 'tolvane',
  whitelabel: 'whitelabel',
} as const
export type Products = ValueOf<typeof Products>

export const Product = {
  vask_dfs: 'vask_dfs',
  ostrel: 'sports_ostrel',
  global: 'global',
  pembrin: 'pembrin',
  pelto: 'pelto',
} as const
export type Product = ValueOf<typeof Product>

/** What a per-edition table falls back to before its default. */
export const Categories = {
  category1: 'category1',
  category2: 'category2',
  category3: 'category3',
} as const
export type Categories = ValueOf<typeof Categories>

export const Environments = {
  production: 'production',
  staging: 'staging',
  demo: 'demo',
  dev: 'devDeployed',
  qa1: 'qa1',
  qa2: 'qa2',
} as const
export type Environments = ValueOf<typeof Environments>

/** The app-link scheme of an edition, by its id. */
export const ProductUrlSchemes = {
  vask_dfs: 'vaskdfs',
  sports_ostrel: 'sportsostrel',
  tolvane: 'tolvane',
} as const
export type ProductUrlSchemes = ValueOf<typeof ProductUrlSchemes>
