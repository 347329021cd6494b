/*
 * Composes the brand's hero images, fallbacks and logos as SVG text, keyed by the path each
 * picture is written to. The helpers here return fragments, which the entries layer with pieces
 * from the kit; whatever comes later in a string is painted on top. Numbers passed as seeds go to
 * the kit's backgrounds and crowds. Gradient ids such as halo recur from picture to picture, which
 * works because each drawing is loaded as a page of its own, but within one picture they must
 * differ.
 */
import {
  AMBER,
  bolt,
  CYAN,
  crowd,
  fade,
  fantasy,
  floodlight,
  GREEN,
  glow,
  HILL,
  INK,
  mascot,
  NAVY,
  NIGHT,
  night,
  PINK,
  stars,
  svg,
  type,
} from './kit.mjs'

/**
 * A fan of wedges around x, y. Each is half as wide as the step to the next, so rays and gaps are
 * equal: with 14 rays the step is about 25.7 degrees and a ray about 12.9. The outer ends are
 * straight, so r should reach past the picture's edge where they mustn't show.
 */
const rays = (x, y, r, count, fill, opacity) =>
  Array.from({length: count}, (_, i) => {
    const at = angle => `${x + r * Math.cos(angle)} ${y + r * Math.sin(angle)}`
    const start = (2 * Math.PI * i) / count
    return `<path d="M${x} ${y}L${at(start)}L${at(start + Math.PI / count)}z" fill="${fill}" opacity="${opacity}"/>`
  }).join('')

/**
 * A night scene lit from both sides, with measures taken from w and h so that it fits any format.
 * The glows are painted over the floodlights, and the hill comes last to cover the ground. Callers
 * put their crowd and text on top.
 */
const arena = (w, h, seed) => `${night(w, h, seed)}
  ${floodlight(w * 0.12, h * 0.3, h / 210, -6)}${floodlight(w * 0.88, h * 0.3, h / 210, 6)}
  <defs>${glow('shine', CYAN, 0.35)}</defs>
  <ellipse cx="${w * 0.12}" cy="${h * 0.28}" rx="${h * 0.5}" ry="${h * 0.4}" fill="url(#shine)"/>
  <ellipse cx="${w * 0.88}" cy="${h * 0.28}" rx="${h * 0.5}" ry="${h * 0.4}" fill="url(#shine)"/>
  <path d="M0 ${h * 0.7}C${w * 0.3} ${h * 0.58} ${w * 0.6} ${h * 0.74} ${w} ${h * 0.62}V${h}H0z" fill="${HILL}"/>`

const block = (w, h, _fill) => {
  // A solid bolt: its side is what it would leave when pushed back.
  const front = 'M112 0 0 126h70L50 216 184 84h-78z'
  // Copies run from an offset of 14 down to 0.25, the farthest first, so that each covers most of
  // the one before and only a slanted side remains. Steps of 0.55 are small enough for the side to
  // look unbroken.
  const depth = Array.from(
    {length: 26},
    (_, i) =>
      `<path d="${front}" transform="translate(${14 - i * 0.55} ${14 - i * 0.55})" fill="url(#side)"/>`,
  ).join('')
  // The 198 is the front's right edge, 184, plus the offset of 14, so front and side together take
  // 86 percent of the width. For a width of 195 the scale is about 0.85.
  return `<defs>${fade('front', '#FF8BF3', PINK)}${fade('side', '#A8329B', '#5E1C6E')}${fade('edge', '#fff', PINK)}</defs>
  <g transform="translate(${w * 0.04} ${h * 0.03}) scale(${(w * 0.86) / 198})">${depth}<path d="${front}" fill="url(#front)" stroke="url(#edge)" stroke-width="3" stroke-linejoin="round"/>
  <path d="M104 14 20 112h62L68 178" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" opacity=".55"/></g>`
}

/**
 * One triangle points down, the other up, 1.25 sizes further along. With x = 66 and a size of 6
 * they start at 66 and 73.5. The stroke has the fill's colour and only rounds the corners, adding
 * 0.07 of the size on each side.
 */
const ostrelTriangles = (x, y, size) =>
  `<g fill="${GREEN}" stroke="${GREEN}" stroke-linejoin="round" stroke-width="${size * 0.14}"><path d="M${x} ${y}h${size}l${-size / 2} ${size * 0.86}z"/><path d="M${x + size * 1.25} ${y + size * 0.86}h${size}l${-size / 2} ${-size * 0.86}z"/></g>`

/**
 * Paths are relative to the root of the repository and end up as file names. In the scenes with
 * two crowds, the paler one is drawn first and the dark one stands lower and in front. The wheel
 * of the last logo has eight wedges of 45 degrees, whose tips at 11.3 are 16 * sin 45; its four
 * colours run round twice, so opposite wedges match.
 */
export default {
  'dfs/assets/vaskLoginMascotHero.png': svg(
    375,
    187.5,
    `
    <rect width="375" height="187.5" fill="#000"/><defs>${glow('halo', HILL, 0.9)}</defs>
    ${rays(187.5, 120, 260, 14, CYAN, 0.06)}<ellipse cx="187.5" cy="120" rx="190" ry="120" fill="url(#halo)"/>
    ${bolt(52, 40, 1.7, PINK, -14)}${bolt(292, 34, 1.9, PINK, 14)}${bolt(92, 112, 0.9, CYAN, 12)}${bolt(268, 118, 0.9, CYAN, -12)}
    <g transform="translate(96 2) scale(.64)">${mascot()}</g>`,
  ),
  'dfs/assets/faskel.png': svg(
    290,
    290,
    `${night(290, 290, 3)}<defs>${glow('halo', CYAN, 0.4)}</defs>
    ${rays(145, 150, 260, 14, CYAN, 0.05)}<circle cx="145" cy="150" r="150" fill="url(#halo)"/>
    <g transform="translate(12 22) scale(.925)">${mascot()}</g>`,
  ),
  'dfs/assets/lobbyHeroDefault.png': svg(
    375,
    203,
    `${arena(375, 203, 5)}
    ${crowd(375, 196, 17, '#15505A', 11)}${crowd(375, 208, 20, NIGHT, 4)}
    ${bolt(118, 44, 1.15, PINK, 8)}${type('DAILY', 194, 71, 32, '#fff', {lean: 11})}${fantasy(187, 118, 47, '#fff')}`,
  ),
  'dfs/assets/horizontal_contest_fallback.png': svg(
    304,
    150,
    `${arena(304, 150, 9)}
    ${crowd(304, 146, 12, '#15505A', 21)}${crowd(304, 155, 14, NIGHT, 8)}<rect width="304" height="150" fill="${NIGHT}" opacity=".28"/>`,
  ),
  'dfs/assets/contestDefault.png': svg(
    343,
    170,
    `${night(343, 170, 12)}
    <g opacity=".9">${rays(171, 190, 330, 18, CYAN, 0.07)}</g><path d="M0 132C90 108 220 146 343 118v52H0z" fill="${HILL}"/>
    ${bolt(141, 36, 3.4, PINK, 6)}`,
  ),
  'dfs/assets/blueHero.png': svg(
    375,
    203,
    `<defs>${fade('sea', '#0F5E7A', NAVY, {x2: 1})}${glow('halo', CYAN, 0.4)}</defs>
    <rect width="375" height="203" fill="url(#sea)"/>${rays(300, 210, 430, 22, CYAN, 0.08)}<circle cx="300" cy="190" r="190" fill="url(#halo)"/>
    ${stars(375, 130, 34, 17)}<path d="M0 178C110 150 240 196 375 162v41H0z" fill="${HILL}"/>`,
  ),
  'dfs/assets/backgroundProfile.png': svg(
    375,
    200,
    `${night(375, 200, 23)}
    <path d="M0 150C90 120 250 172 375 128v72H0z" fill="#1A5A68"/><path d="M0 172C120 150 230 194 375 158v42H0z" fill="${HILL}"/>
    <g opacity=".16">${bolt(282, 22, 4.6, CYAN, 12)}</g>`,
  ),
  'dfs/assets/vask3d.png': svg(195, 216, block(195, 216)),
  'dfs/assets/powered_by_vask.png': svg(
    226,
    45,
    `${type('POWERED BY', 5, 28, 13.5, '#6B7F8C', {anchor: 'start', spacing: 0.4})}${bolt(91, 11, 0.95, '#018396')}${fantasy(166, 33, 28, INK)}`,
  ),
  'dfs/assets/ostrel/ostrel_x_vask_full.png': svg(
    173,
    33,
    `${type('OSTREL', 1, 23.5, 19, INK, {anchor: 'start', lean: 11})}${ostrelTriangles(66, 13.5, 6)}
    <path d="M86 14l5 5m0-5l-5 5" stroke="#8A9AA5" stroke-width="1.6" stroke-linecap="round"/>${fantasy(132, 23.5, 19, INK)}`,
  ),
  'dfs/assets/ostrel/ostrel_x_vask_short.png': svg(
    108,
    29,
    `${type('OSTREL', 2, 21.5, 19, INK, {anchor: 'start', lean: 11})}
    <path d="M72 12l5 5m0-5l-5 5" stroke="#8A9AA5" stroke-width="1.6" stroke-linecap="round"/>${bolt(86, 3.4, 0.92, PINK)}`,
  ),
  'dfs/assets/corvana_logo_horizontal.png': svg(
    170,
    32,
    `
    <path d="M4 22C8 9 19 3 31 6l9-1-6 5c1 9-5 17-16 17L6 29l7-6z" fill="${INK}"/><circle cx="29" cy="10.5" r="1.7" fill="${CYAN}"/><path d="M10 24c7 0 13-3 16-9" stroke="${PINK}" stroke-width="2" fill="none" stroke-linecap="round"/>
    ${type('CORVANA', 48, 25, 27, INK, {anchor: 'start', lean: 8, spacing: 1.6})}`,
  ),
  'dfs/assets/wheels/rondelLogo.png': svg(
    127,
    40,
    `
    <g transform="translate(20 20)">${Array.from({length: 8}, (_, i) => `<path transform="rotate(${i * 45})" d="M0 0V-16A16 16 0 0 1 11.3-11.3z" fill="${[PINK, INK, '#018396', CYAN][i % 4]}"/>`).join('')}<circle r="16" fill="none" stroke="${INK}" stroke-width="2.6"/><circle r="4" fill="#fff" stroke="${INK}" stroke-width="2"/><path d="M-4-20h8l-4 8z" fill="${AMBER}" stroke="#fff" stroke-width="1"/></g>
    ${type('RONDEL', 43, 29, 24.5, INK, {anchor: 'start', lean: 11, spacing: 0.4})}`,
  ),
}
