// What the pictures share with the golf app's: a night sky, flat shapes, four colours.
export const NIGHT = '#0B2233'
export const NAVY = '#1B4966'
export const HILL = '#1F7672'
export const CYAN = '#8FF6F8'
export const PINK = '#FF5BED'
export const AMBER = '#EFB426'
export const GREEN = '#07B092'
export const INK = '#274863'

/** The same "random" numbers at every run. */
export function dice(seed) {
  // The seed should be a whole number from 1 to 2147483646; 0 would stay 0 for good. Results then
  // lie strictly between 0 and 1, so callers can use them times a length as an index. Small seeds
  // start low: 7 first gives 117649 / 2147483647, about 0.00005.
  let state = seed
  return () => {
    // The product stays below 2 to the power of 53, so the remainder is exact and the sequence
    // repeats on any machine.
    state = (state * 16807) % 2147483647
    return state / 2147483647
  }
}

/**
 * Size and viewBox agree, so one unit is one pixel at natural size. Content goes in unescaped, and
 * the result can itself be nested in another picture.
 */
export const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

/**
 * Runs from top to bottom by default; an x2 of 1 makes it diagonal. Shapes refer to it by
 * url(#id), so an id may not stand for two different gradients in one picture.
 */
export const fade = (id, from, to, {x2 = 0, y2 = 1} = {}) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/**
 * Both stops keep the same colour and only the opacity falls to 0, so the edge fades out without a
 * tint.
 */
export const glow = (id, color, opacity = 0.6) =>
  `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`

export function stars(width, height, count, seed = 7) {
  const roll = dice(seed)
  return Array.from({length: count}, () => {
    // The order of these four rolls fixes the sky for a given seed. Radii run from 0.4 to 1.2 and
    // opacities from 0.25 to 0.85.
    const [x, y, r, light] = [
      roll() * width,
      roll() * height,
      0.4 + roll() * 0.8,
      0.25 + roll() * 0.6,
    ]
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r.toFixed(2)}" fill="#fff" opacity="${light.toFixed(2)}"/>`
  }).join('')
}

/**
 * Stars fill the upper 70 percent, one for every 1500 square units of the whole picture: 340 × 160
 * gives 36. Without a seed, stars falls back to 7.
 */
export const night = (width, height, seed) =>
  `<defs>${fade('night', NIGHT, NAVY)}</defs><rect width="${width}" height="${height}" fill="url(#night)"/>${stars(width, height * 0.7, Math.round((width * height) / 1500), seed)}`

/** A bolt in a box of 18 × 24, from its upper left corner. */
export const bolt = (x, y, size, fill, turn = 0) =>
  `<path transform="translate(${x} ${y}) scale(${size}) rotate(${turn} 9 12)" d="M11.2 0 0 13.6h7.4L5.6 24 18 9.2h-8z" fill="${fill}" stroke="${fill}" stroke-width="1.2" stroke-linejoin="round"/>`

/**
 * Moving before skewing makes the letters lean around their own baseline, so x stays where it was
 * asked for; a positive lean tips them to the right. The text is inserted as markup, which fantasy
 * needs for its tspans, so a literal & or < must come escaped.
 */
export const type = (
  text,
  x,
  y,
  size,
  fill,
  {
    anchor = 'middle',
    lean = 0,
    face = 'Roboto Condensed',
    spacing = 0,
    more = '',
  } = {},
) =>
  `<text transform="translate(${x} ${y}) skewX(${-lean})" font-family="${face}" font-weight="700" font-size="${size}" text-anchor="${anchor}" letter-spacing="${spacing}" fill="${fill}" ${more}>${text}</text>`

/** The word with its dollar sign, `size` high and centred on x. */
export const fantasy = (x, y, size, fill) =>
  type(
    `FANTA<tspan fill="${PINK}" font-size="${size * 1.32}" dy="${size * 0.1}" dx="${-size * 0.03}">$</tspan><tspan dy="${-size * 0.1}" dx="${-size * 0.05}">Y</tspan>`,
    x,
    y,
    size,
    fill,
    {lean: 11},
  )

/** Heads and raised hands along the lower edge. */
export function crowd(width, bottom, size, fill, seed) {
  const roll = dice(seed)
  let shapes = ''
  // Starts and ends one size outside the picture so that both edges are filled. Size must be above
  // 0, or x never advances. Shoulders are 1.6 sizes wide and neighbours at most 1.55 apart, so no
  // gap opens between them.
  for (let x = -size; x < width + size; x += size * 1.15) {
    const at = x + roll() * size * 0.4
    const top = bottom - size * (1.3 + roll() * 0.7)
    shapes += `<circle cx="${at.toFixed(1)}" cy="${top.toFixed(1)}" r="${(size * 0.42).toFixed(1)}"/><path d="M${(at - size * 0.8).toFixed(1)} ${bottom + size}V${(top + size * 1.1).toFixed(1)}q0-${(size * 0.55).toFixed(1)} ${(size * 0.8).toFixed(1)}-${(size * 0.55).toFixed(1)}t${(size * 0.8).toFixed(1)} ${(size * 0.55).toFixed(1)}V${bottom + size}z"/>`
    // Roughly 55 percent raise a hand. Those take two more rolls, so changing the threshold also
    // changes everyone further right.
    if (roll() > 0.45) {
      const lean = (roll() - 0.5) * size
      shapes += `<path d="M${(at + size * 0.6).toFixed(1)} ${(top + size).toFixed(1)}l${lean.toFixed(1)}-${(size * (1.4 + roll() * 0.6)).toFixed(1)}" stroke="${fill}" stroke-width="${(size * 0.26).toFixed(1)}" stroke-linecap="round"/>`
    }
  }
  return `<g fill="${fill}">${shapes}</g>`
}

/** Floodlights that stand behind the crowd. */
export const floodlight = (x, y, size, lean) =>
  `<g transform="translate(${x} ${y}) rotate(${lean}) scale(${size})"><path d="M-2 0h4l2 90h-8z" fill="#163C52"/><rect x="-22" y="-16" width="44" height="22" rx="3" fill="#163C52"/>${[-15, -5, 5, 15].map(dx => [-10, 0].map(dy => `<circle cx="${dx}" cy="${dy}" r="3.6" fill="#E6FDFF"/>`).join('')).join('')}</g>`

/** The fan with the bolts for ears, in a square of 290. */
export function mascot() {
  // The left ear; the right one is its mirror image, as x becomes 290 - x and 104 lands on 186.
  const half = `<path d="M104 104 76 34l26 16 2-30 40 62z" fill="${PINK}" stroke="${PINK}" stroke-width="6" stroke-linejoin="round"/>`
  // Painted from back to front: the face has to cover the roots of the ears, and the hands come
  // last. The body reaches down to y 296, beyond the square, so callers clip it.
  return `
  <g>${half}<g transform="translate(290 0) scale(-1 1)">${half}</g></g>
  <path d="M72 236c-26-8-40-26-46-54" stroke="${CYAN}" stroke-width="22" stroke-linecap="round" fill="none"/>
  <path d="M218 236c24-8 36-28 38-60" stroke="${CYAN}" stroke-width="22" stroke-linecap="round" fill="none"/>
  <path d="M62 296c-2-52 22-82 83-82s85 30 83 82z" fill="${PINK}"/>
  <path d="M110 218c8 16 20 22 35 22s27-6 35-22" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round"/>
  ${bolt(130, 250, 1.7, '#fff')}
  <rect x="66" y="76" width="158" height="140" rx="66" fill="${CYAN}"/>
  <path d="M66 146c0 44 28 70 66 70h26c38 0 66-26 66-70 0 30-28 50-66 50h-26c-38 0-66-20-66-50z" fill="#5ED3DC"/>
  <ellipse cx="114" cy="134" rx="21" ry="24" fill="#fff"/><ellipse cx="176" cy="134" rx="21" ry="24" fill="#fff"/>
  <circle cx="119" cy="137" r="12" fill="${NIGHT}"/><circle cx="171" cy="137" r="12" fill="${NIGHT}"/>
  <circle cx="123" cy="132" r="4" fill="#fff"/><circle cx="175" cy="132" r="4" fill="#fff"/>
  <path d="M117 168h56c0 20-12 31-28 31s-28-11-28-31z" fill="${NIGHT}" stroke="${NIGHT}" stroke-width="5" stroke-linejoin="round"/>
  <path d="M126 190c5-6 11-8 19-8s14 2 19 8c-5 6-11 9-19 9s-14-3-19-9z" fill="${PINK}"/>
  <path d="M122 168h46v5q0 4-4 4h-38q-4 0-4-4z" fill="#fff"/>
  <g transform="rotate(8 256 120)"><path d="M232 168v-34a9 9 0 0 1 9-9h1V66a12 12 0 0 1 24 0v48h8a14 14 0 0 1 14 14v26a22 22 0 0 1-22 22h-20a14 14 0 0 1-14-8z" fill="${AMBER}"/>${type('1', 262, 162, 36, '#fff')}</g>
  <circle cx="25" cy="176" r="17" fill="${CYAN}"/>`
}

/** A player's tile: head, shoulders and a line for the name. */
export const playerTile = (
  x,
  y,
  w,
  h,
  {shirt = INK, picked = false, accent = PINK} = {},
) => `
  <g transform="translate(${x} ${y})">
    <rect width="${w}" height="${h}" rx="7" fill="#fff" stroke="${picked ? accent : '#B9C5CD'}" stroke-width="${picked ? 2.4 : 1.2}"/>
    <circle cx="${w / 2}" cy="${h * 0.3}" r="${h * 0.14}" fill="#D9A27C"/>
    <path d="M${w / 2 - h * 0.25} ${h * 0.7}c0-${h * 0.16} ${h * 0.1}-${h * 0.23} ${h * 0.25}-${h * 0.23}s${h * 0.25} ${h * 0.07} ${h * 0.25} ${h * 0.23}z" fill="${shirt}"/>
    <rect x="${w * 0.2}" y="${h * 0.78}" width="${w * 0.6}" height="${h * 0.07}" rx="${h * 0.035}" fill="#B9C5CD"/>
    ${picked ? tick(w - 2, 2, 8, accent) : ''}
  </g>`

/**
 * The mark spans -0.45 r to 0.46 r, so it looks centred. The minus sign before the last number
 * also separates it from the one before, which needs a positive r.
 */
export const tick = (x, y, r, fill) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/><path d="M${x - r * 0.45} ${y}l${r * 0.33} ${r * 0.35} ${r * 0.58}-${r * 0.65}" stroke="#fff" stroke-width="${r * 0.28}" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`
