/*
 * Draws a head and shoulders with a headset as one joined shape.
 */
import {
  area,
  box,
  cut,
  disc,
  grow,
  join,
  overlap,
  pen,
  ring,
} from '../shapes.mjs'

const head = disc(88, 78, 36)
const body = area('M14 196v-14c0-34 27-56 60-56h28c33 0 60 22 60 56v14z')
const collar = area('M66 122l22 30 22-30z')
const band = overlap(ring(88, 74, 56, 9), box(20, 0, 136, 76))
const ears = join(box(22, 66, 20, 34, 9), box(134, 66, 20, 34, 9))
const microphone = join(
  pen('M146 98c0 14-12 21-30 21', 7),
  box(98, 111.5, 24, 15, 7.5),
)

/**
 * Head and body keep 5 units clear of the microphone, which would otherwise melt into them.
 */
export const support = join(
  cut(head, grow(microphone, 5)),
  cut(body, grow(collar, 1), grow(microphone, 5)),
  band,
  ears,
  microphone,
)
