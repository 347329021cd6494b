import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'

/** How many wagers, or questions with wagers, come at once. */
export const useWagerCount = (): number =>
  useConfig()?.defaults?.wagerPaginationCount ?? res.Pagination.Wagers
