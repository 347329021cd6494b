/*
 * Gives sort directions and image kinds under the schema's upper-case keys.
 */
import type {ValueOf} from '../valueOf'

export const Sorting = {
  ASC: 'asc',
  DESC: 'desc',
} as const
export type Sorting = ValueOf<typeof Sorting>

export const ImageType = {
  IMAGE: 'image',
  SVG: 'svg',
} as const
export type ImageType = ValueOf<typeof ImageType>
