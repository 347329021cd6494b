/*
 * Builds the one-colour icons of the general controls from their outlines. Each entry fixes the
 * box that sets the proportions, the element that carries the colour, and in many cases the stroke
 * colour as fallback. The filter icon alone is wrapped, to take its colour under another prop
 * name.
 */
import {COLORS} from '@dfs/styles/colors'
import * as art from './artwork/interface'
import {type Colour, glyph} from './drawing'

const {ICON_STROKE} = COLORS

export const CloseIcon = glyph(art.close, {
  box: [18, 18],
  fallback: ICON_STROKE,
})
export const ChevronLeftIcon = glyph(art.chevronLeft, {
  box: [10, 18],
  paints: 'path, bare root',
  fallback: ICON_STROKE,
})
export const ChevronRightIcon = glyph(art.chevronRight, {
  box: [10, 18],
  paints: 'path, bare root',
  fallback: ICON_STROKE,
})
export const AngleDown = glyph(art.angleDown, {
  box: [18, 10],
  paints: 'path, bare root',
  fallback: ICON_STROKE,
})
export const LeftArrowIcon = glyph(art.leftArrow, {
  box: [24, 24],
  fallback: ICON_STROKE,
})
/**
 * The path gets no fill of its own here and inherits the root's, fallback included.
 */
export const ArrowsIcon = glyph(art.arrows, {
  box: [18, 20],
  paints: 'root',
  fallback: ICON_STROKE,
})
export const MoreOptionsIcon = glyph(art.moreOptions, {
  box: [24, 24],
  fallback: ICON_STROKE,
})
export const PlusIcon = glyph(art.plus, {box: [20, 20], paints: 'root'})
/**
 * Without a fallback, a missing colour leaves the path's fill undefined under a root of 'none'.
 */
export const PlusSquare = glyph(art.plusSquare, {box: [14, 15]})
export const SearchIcon = glyph(art.search, {
  box: [24, 24],
  paints: 'path, bare root',
})
export const ExternalLinkIcon = glyph(art.externalLink, {box: [24, 24]})
export const EditIcon = glyph(art.edit, {
  box: [20, 20],
  paints: 'root and path',
})
export const DeleteIcon = glyph(art.remove, {
  box: [24, 24],
  fallback: ICON_STROKE,
})

const sliders = glyph(art.sliders, {box: [24, 24], paints: 'root and path'})

/**
 * Callers pass `fill`, which becomes the glyph's `color` and so reaches both root and path.
 */
export const FilterIcon = ({width, fill}: {width: number; fill?: Colour}) =>
  sliders({width, color: fill})
