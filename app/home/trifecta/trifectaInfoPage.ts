import {res} from '@app/constants/res'
import type {HomeTrifectaCard} from '@app/domain/homeCards'

/** The page shows prizes as they stand here, so only what would break the query is encoded. */
const prize = (value: unknown) =>
  String(value ?? null).replace(/[&#%+]/g, encodeURIComponent)

/** The page that explains the game, with the prizes that are certain. */
export function trifectaInfoPage(fields: HomeTrifectaCard['extendedFields']) {
  const page = `${res.InfoPopupPaths.Trifecta}.html`
  if (fields?.guaranteedPrizes !== true) return page
  const {firstPlacePrize, secondPlacePrize, thirdPlacePrize} = fields
  return `${page}?firstPlace=${prize(firstPlacePrize)}&secondPlace=${prize(secondPlacePrize)}&thirdPlace=${prize(thirdPlacePrize)}`
}
