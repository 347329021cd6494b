/*
 * Draws two icons, each from a single path in a box of its own size, where the even-odd rule turns
 * the inner outlines into holes.
 */
import {glyph} from '@dfs/icons/drawing'

const TICKET =
  'M2 0h16a2 2 0 0 1 2 2v3a2 2 0 0 0 0 4v3a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V9a2 2 0 0 0 0-4V2a2 2 0 0 1 2-2Zm2.8 3.2v7.6h10.4V3.2H4.8ZM6 4.4h8v5.2H6V4.4Z'
const DROP =
  'M8 0c3 4.5 7 8 7 12.6A7.2 7.2 0 0 1 8 20a7.2 7.2 0 0 1-7-7.4C1 8 5 4.5 8 0Zm0 3.4c-2.3 3.4-5 5.9-5 9.2A5.2 5.2 0 0 0 8 18a5.2 5.2 0 0 0 5-5.4c0-3.3-2.7-5.8-5-9.2Z'

export const TicketIcon = glyph(TICKET, {box: [20, 14], evenOdd: true})
export const SweatIcon = glyph(DROP, {box: [16, 20], evenOdd: true})
