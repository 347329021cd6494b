/*
 * Draws one fixed badge, 176 wide, whatever props arrive.
 */
import {support} from './artwork/support'
import {badge, type GlyphProps} from './drawing'

const figure = badge([176, 196], [[support, '#048799']])

export const SupportIcon = (_: Partial<GlyphProps>) => figure({width: 176})
