/*
 * Builds the two welcome pictures as SVG text, keyed by the path of the PNG each belongs to. One
 * shared function lays down the card, its ground and the two title lines, and each picture hands
 * it the drawing that goes on top. Nothing is written to disk here; the default export is only the
 * map.
 */
import {
  AMBER,
  bolt,
  CYAN,
  fade,
  glow,
  HILL,
  mascot,
  NAVY,
  NIGHT,
  PINK,
  stars,
  svg,
  type,
} from './kit.mjs'

/**
 * The content comes last inside the clipped group, so it covers whatever it meets and is cut off
 * at the card's rounded corners.
 */
const page = (first, second, content) =>
  svg(
    338,
    480,
    `
  <defs>${fade('ground', NIGHT, NAVY)}${glow('halo', CYAN, 0.35)}<clipPath id="card"><rect width="338" height="480" rx="20"/></clipPath></defs>
  <g clip-path="url(#card)"><rect width="338" height="480" fill="url(#ground)"/>${stars(338, 340, 60, 13)}
  <circle cx="169" cy="290" r="210" fill="url(#halo)"/><path d="M0 404C110 372 230 424 338 388v92H0z" fill="${HILL}"/>
  ${type(first, 169, 62, 34, '#fff', {lean: 8})}${type(second, 169, 102, 34, PINK, {lean: 8})}${content}</g>`,
  )

/**
 * All sizes follow the radius: at 30 the rim is 4.2 wide and the sign has size 36, set 12.6 below
 * the centre.
 */
const coin = (x, y, r) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${AMBER}" stroke="#D9931B" stroke-width="${r * 0.14}"/>${type('$', x, y + r * 0.42, r * 1.2, '#fff')}`

export default {
  'dfs/assets/welcome/play.png': page(
    'PICK YOUR PLAYERS',
    'FOLLOW THEM LIVE',
    `
    <g transform="translate(24 190)">${mascot()}</g>${bolt(24, 140, 1.7, CYAN, -14)}${bolt(280, 128, 1.9, PINK, 14)}`,
  ),
  'dfs/assets/welcome/win.png': page(
    'GET IT RIGHT',
    'WIN REAL MONEY',
    `
    <path d="M96 196H58c0 50 18 76 56 80M242 196h38c0 50-18 76-56 80" stroke="#D9931B" stroke-width="17" fill="none" stroke-linecap="round"/>
    <path d="M92 164h154v62c0 54-30 86-77 86s-77-32-77-86z" fill="${AMBER}"/><path d="M157 306h24v50h-24z" fill="#D9931B"/><rect x="112" y="352" width="114" height="42" rx="8" fill="${NIGHT}"/>
    <g transform="translate(139 190)">${bolt(0, 0, 3.4, '#fff')}</g>
    ${coin(54, 424, 30)}${coin(104, 438, 24)}${coin(284, 424, 32)}${coin(234, 440, 22)}${coin(72, 140, 15)}${coin(272, 144, 18)}`,
  ),
}
