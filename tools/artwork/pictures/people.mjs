/*
 * Draws a plain player figure, a pale backing shape and a framed profile icon as SVG text,
 * exported by .png path.
 */
import {CYAN, fade, INK, NAVY, svg} from './kit.mjs'

/** Head and shoulders. The app tints the plain one, so it has one colour. */
const person = (x, y, size, fill) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${fill}"><ellipse cy="-22" rx="15.5" ry="18"/><path d="M-37 30C-37 8-24 0 0 0s37 8 37 30z"/></g>`

/**
 * The figure's shoulders end 30 units below its origin. At scale 1.17 that is 50 + 35.1, just
 * reaching the 85 edge; in the icon they pass 75, hence the clip.
 */
export default {
  'dfs/assets/defaultPlayerImage.png': svg(
    112,
    85,
    person(56, 50, 1.17, '#8FA3B0'),
  ),
  'assets/images/avatar-backing.png': svg(
    110,
    85,
    `<defs>${fade('soft', '#DCE9EE', '#F4FAFB')}</defs><path d="M8 85C2 52 14 10 55 8s53 44 47 77z" fill="url(#soft)"/>`,
  ),
  'dfs/assets/icons/ic-profile.png': svg(
    75,
    75,
    `<defs>${fade('ground', NAVY, INK)}<clipPath id="frame"><rect width="75" height="75"/></clipPath></defs><rect width="75" height="75" fill="url(#ground)"/><g clip-path="url(#frame)">${person(37.5, 50, 0.92, CYAN)}</g>`,
  ),
}
