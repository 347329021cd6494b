/*
 * Draws the icons of the menu, most of them as one stroke about 2 wide. Some are assembled from
 * solid shapes, with openings cut out of them. The open hand is drawn once and shared by two
 * icons, so a change to it shows in both.
 */
import {
  area,
  box,
  cut,
  disc,
  join,
  pen,
  polygon,
  ring,
  soften,
} from '../shapes.mjs'

export const comment = pen(
  'M3.2 20.6V5.9a2.7 2.7 0 0 1 2.7-2.7h12.2a2.7 2.7 0 0 1 2.7 2.7v8.4a2.7 2.7 0 0 1-2.7 2.7H7.2zM12 7.2v5.8M9.1 10.1h5.8',
  2,
)
export const document = pen(
  'M13.8 2.2H6.9a2.2 2.2 0 0 0-2.2 2.2v15.2a2.2 2.2 0 0 0 2.2 2.2h10.2a2.2 2.2 0 0 0 2.2-2.2V7.7zM13.8 2.2v5.5h5.5M8.9 12.6h6.2M8.9 16.8h6.2',
  2,
)
export const email = pen(
  'M13.4 6.4v5.2a2.55 2.55 0 0 0 5.1 0V10a8.5 8.5 0 1 0-3.5 6.9M13.4 10a3.4 3.4 0 1 1-6.8 0 3.4 3.4 0 0 1 6.8 0z',
  1.8,
)
/**
 * The outer box minus the inner one leaves a frame 1.6 thick. The line parts the screen from the
 * button.
 */
export const phone = join(
  cut(box(0.2, 0.2, 11.6, 19.6, 2.6), box(1.8, 1.8, 8.4, 16.4, 1)),
  pen('M1 14.2h10', 1.5),
  disc(6, 16.4, 1),
)
export const envelope = pen(
  'M3.2 1h17.6A2.2 2.2 0 0 1 23 3.2v11.6a2.2 2.2 0 0 1-2.2 2.2H3.2A2.2 2.2 0 0 1 1 14.8V3.2A2.2 2.2 0 0 1 3.2 1zM1.6 2.6 12 10.4l10.4-7.8',
  2,
)
export const history = pen(
  'M3.1 3.7v5.2h5.2M3.4 8.6A9.3 9.3 0 1 1 2.9 13.6M12.2 7v5.2l3.5 2.1',
  2,
)
export const lightning = pen(
  'M13.3 2.2 3.6 13.7h7.6l-.9 8.1 10.1-11.5h-7.9z',
  2,
)
export const logout = pen(
  'M9.4 21H5.7A2.7 2.7 0 0 1 3 18.3V5.7A2.7 2.7 0 0 1 5.7 3h3.7M15.8 7l5 5-5 5M20.4 12H9.2',
  2,
)

/**
 * Keeps to the lower part of the grid, from about 12.9 down, so that the heart or the coin sign
 * fits above it.
 */
const hand = pen(
  'M1.6 14.6h2.6l2.9-1.4a3.4 3.4 0 0 1 1.5-.3h3.3a1.75 1.75 0 0 1 0 3.5H9.2M13.4 15.4l5.6-2.3a1.85 1.85 0 0 1 1.8 3.2l-6.6 4.5a4 4 0 0 1-2.9.6l-4.6-.9H1.6',
  1.8,
)
export const inviteFriends = join(
  hand,
  pen('M14 9.9 9.9 5.8a2.55 2.55 0 0 1 4.1-2.9 2.55 2.55 0 0 1 4.1 2.9z', 1.8),
)
export const withdraw = join(
  hand,
  pen(
    'M16.4 3.5c-.5-.7-1.3-1-2.4-1-1.4 0-2.4.6-2.4 1.7 0 2.4 4.9 1.2 4.9 3.7 0 1.1-1 1.8-2.5 1.8-1.2 0-2.1-.4-2.6-1.2M14 .9v1.6M14 9.7v1.5',
    1.7,
  ),
)

/**
 * Columns end at 17 while the step below starts at 16.8, so the two overlap and leave no seam.
 */
const column = x => box(x, 9.6, 2.6, 7.4)
export const landmark = join(
  soften(
    cut(
      polygon([12.5, 0], [25, 6.2], [25, 8.2], [0, 8.2], [0, 6.2]),
      disc(12.5, 4.9, 1.35),
    ),
    0.4,
  ),
  [2.4, 8.2, 14.2, 20].map(column),
  box(1.2, 16.8, 22.6, 2, 0.4),
  box(0, 19.6, 25, 2.4, 0.5),
)

/**
 * Four curves join the tips, their control points drawn in to 0.18 of the radius. For a radius of
 * 3.4 that is 0.61 from the middle, which makes the sides hollow.
 */
const sparkle = (x, y, r) => {
  const bend = r * 0.18
  return area(
    `M${x} ${y - r}Q${x + bend} ${y - bend} ${x + r} ${y}Q${x + bend} ${y + bend} ${x} ${y + r}Q${x - bend} ${y + bend} ${x - r} ${y}Q${x - bend} ${y - bend} ${x} ${y - r}z`,
  )
}
/**
 * Points are kept as text for a path. Tips reach 8.8 and notches 4, starting with the tip at 10.4
 * 4.4.
 */
const star = Array.from({length: 10}, (_, i) => {
  const [r, angle] = [i % 2 ? 4 : 8.8, (i * Math.PI) / 5]
  return [10.4 + r * Math.sin(angle), 13.2 - r * Math.cos(angle)].join(' ')
})
export const rateApp = join(
  pen(`M${star.join('L')}z`, 1.9),
  sparkle(18.6, 4.2, 3.4),
  sparkle(22, 9.3, 1.9),
)
export const responsibleGaming = join(
  ring(12, 12, 10, 2),
  pen('M7.6 10.2h8.8v3.6H7.6z', 1.7),
)

const face = join(
  area(
    'M128 22c-14 0-27 1.2-39 3.6L82 12C64 15 47 20 32 27 9 61-1 99 0 150c17 19 41 32 67 40l14-22c-8-3-15-6-22-10l5-4c40 19 88 19 128 0l5 4c-7 4-14 7-22 10l14 22c26-8 50-21 67-40 1-51-9-89-32-123-15-7-32-12-50-15l-7 13.6C155 23.2 142 22 128 22z',
  ),
)
/**
 * The corners are softened before the eyes are cut, so the two discs stay truly round.
 */
export const discord = cut(
  soften(face, 4),
  disc(86, 106, 23),
  disc(170, 106, 23),
)
