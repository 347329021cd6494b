/*
 * Draws one golf scene as SVG text, exported under its .png path. The parts are layered from back
 * to front: night sky, glow, hills, flag, dotted flight, ball and coins.
 */
import {AMBER, bolt, CYAN, GREEN, glow, HILL, night, PINK, svg} from './kit.mjs'

const ball = (x, y, r) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff"/>${[
    [-0.4, -0.25],
    [0.05, -0.45],
    [0.4, -0.1],
    [-0.05, 0.05],
    [-0.4, 0.3],
    [0.25, 0.4],
  ]
    .map(
      ([dx, dy]) =>
        `<circle cx="${x + dx * r}" cy="${y + dy * r}" r="${r * 0.11}" fill="#c9d6dd"/>`,
    )
    .join('')}`

/**
 * The bolt is placed by its upper left corner, so it is moved back by half its size: at r 15 it is
 * about 10 by 13.3 and starts 5.1 left of and 6.75 above the centre.
 */
const coin = (x, y, r) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${AMBER}"/><circle cx="${x}" cy="${y}" r="${r * 0.74}" fill="none" stroke="#fff" stroke-width="${r * 0.1}" opacity="0.7"/>${bolt(x - r * 0.34, y - r * 0.45, r / 27, '#fff')}`

const green = `<path d="M0 128C70 96 150 92 210 104s100 12 130-6v62H0z" fill="${HILL}"/><path d="M60 160c10-34 60-46 118-46s104 14 112 46z" fill="${GREEN}"/><ellipse cx="196" cy="134" rx="15" ry="4.5" fill="#0B2233"/>`
const flag = `<path d="M196 134V34" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/><path d="M198 35c18-9 30 9 50 0v30c-20 9-32-9-50 0z" fill="${PINK}"/>`
/**
 * Ends at 130 114, just inside the ball drawn later at 134 124 with radius 11, so the two must
 * move together.
 */
const flight = `<path d="M22 66C56 20 104 26 130 114" fill="none" stroke="${CYAN}" stroke-width="3" stroke-dasharray="1 9" stroke-linecap="round"/>`

export default {
  'assets/images/continuePlay.png': svg(
    340,
    160,
    `${night(340, 160, 5)}<defs>${glow('shine', CYAN, 0.35)}</defs><circle cx="206" cy="70" r="96" fill="url(#shine)"/>${green}${flag}${flight}${ball(134, 124, 11)}${coin(282, 104, 15)}${coin(308, 82, 11)}${coin(300, 128, 12)}`,
  ),
}
