/*
 * Draws the line patterns that fill a page of 375 by 722 units, and a playbook sketch of runners,
 * blockers and their routes. The patterns overshoot the page on purpose and go through on, which
 * joins their shapes and trims them at its edges. The sketch is placed by hand, so a moved runner
 * needs its route moved too.
 */
import {box, disc, join, overlap, pen, polygon, ring, turn} from '../shapes.mjs'

const page = box(0, 0, 375, 722)
const on = (...shapes) => overlap(join(...shapes), page)

// Faint lines behind the screens that carry one message.
export const pattern1 = on(
  [70, 140, 210, 280, 350].map(r => ring(320, 60, r, 5)),
)
export const pattern2 = on(
  [0, 1, 2, 3, 4, 5].map(i =>
    pen(`M-40 ${120 * i + 90}L420 ${120 * i - 130}`, i % 2 ? 4 : 16),
  ),
)
export const pattern3 = on(
  [0, 1, 2].map(i =>
    pen(`M${300 - i * 90} -20 ${120 - i * 90} 330h130L${40 - i * 90} 760`, 6),
  ),
)
export const pattern4 = on(
  ring(187.5, 240, 74, 5),
  pen('M-10 240H385M60-10v130h255V-10M120-10v60h135V-10', 5),
)
export const pattern4Light = disc(187.5, 240, 9)

/**
 * The arrowhead points up at angle 0 and turns clockwise about x, y: 90 points right, 180 down.
 */
const head = (x, y, angle) =>
  turn(polygon([x, y - 13], [x + 10, y + 5], [x - 10, y + 5]), angle, x, y)
const runner = (x, y) => ring(x, y, 11, 5)
const blocker = (x, y) =>
  pen(`M${x - 9} ${y - 9}l18 18M${x + 9} ${y - 9}l-18 18`, 5)

export const players = join(
  [
    [60, 470],
    [130, 490],
    [188, 478],
    [246, 490],
    [318, 470],
  ].map(([x, y]) => runner(x, y)),
  [
    [84, 380],
    [150, 392],
    [222, 392],
    [296, 376],
    [188, 300],
    [70, 190],
    [300, 170],
  ].map(([x, y]) => blocker(x, y)),
)
export const routes = join(
  pen('M60 452V262a24 24 0 0 1 24-24h74', 5),
  head(164, 238, 90),
  pen('M130 472v-38a22 22 0 0 0-22-22H52a22 22 0 0 0-22 22v10', 5, {
    cap: 'Butt',
  }),
  head(30, 450, 180),
  pen('M246 472V330L322 232', 5),
  head(326, 227, 38),
  pen('M318 452V330', 5, {cap: 'Butt'}),
  pen('M318 316v-14M318 288v-14', 5),
  pen('M188 500v66c0 30-40 24-40 60', 5),
  head(148, 630, 180),
  pen('M188 458V344', 5),
  pen('M174 342h28', 5),
  pen('M30 70c60-50 130 40 190 10s60-40 110-20', 5),
  head(336, 63, 112),
)
