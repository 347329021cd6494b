/*
 * Draws how-to-play sheets, prize-wheel art, celebration stickers and backgrounds as SVG text,
 * exported as an object that maps .png paths to pictures. Small helpers return fragments in plain
 * coordinates, and sheet, sticker or svg wraps them into a whole picture. Drawings that depend on
 * a partner's colour are functions of accent, which partnered calls once for each of two colours.
 * The tables pages and celebrations supply file names through their keys, so renaming a key
 * renames its picture.
 */
import {
  AMBER,
  bolt,
  CYAN,
  dice,
  fade,
  GREEN,
  glow,
  INK,
  mascot,
  NAVY,
  NIGHT,
  PINK,
  playerTile,
  stars,
  svg,
  tick,
  type,
} from './kit.mjs'

const TEAL = '#018396'
const PALE = '#EFF7F8'
const LINE = '#B9C5CD'

/**
 * SVG places text by its baseline, so size × 0.36 is added to bring the letters to the middle. The
 * 34 high button at y 420 with size 17 gets its baseline at 420 + 17 + 6.12 = 443.12.
 */
const pill = (
  x,
  y,
  w,
  h,
  fill,
  text,
  {ink = '#fff', size = h * 0.5, stroke = fill} = {},
) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${h / 2}" fill="${fill}" stroke="${stroke}" stroke-width="1.2"/>${type(text, x + w / 2, y + h / 2 + size * 0.36, size, ink)}`

/**
 * x and y mark the fingertip, not the middle of the hand: the path's tip lies within 3 units of 0
 * 0, the point it is scaled and turned around.
 */
const finger = (x, y, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size}) rotate(-18)"><path d="M-7 4a7 7 0 0 1 14 0v20l15 5c6 2 8 6 7 12l-4 17H-3L-17 39c-3-5 3-10 8-6l2 2z" fill="#fff" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/></g>`

const steps = {
  step1: accent =>
    svg(
      343,
      85,
      `
    ${[0, 1, 2].map(i => playerTile(62 + i * 78, 6, 62, 74, {shirt: [INK, TEAL, '#C2546B'][i], picked: true, accent})).join('')}`,
    ),
  step2: accent => {
    // The bar's fill ends at 18 + 196 = 214, past the second mark at 196 and short of the third at
    // 306. The tests for i < 2 below must agree with that width, or the ticks contradict the bar.
    const marks = [
      [96, '2x'],
      [196, '5x'],
      [306, '20x'],
    ]
    return svg(
      343,
      140,
      `
    ${[0, 1, 2].map(i => playerTile(88 + i * 60, 4, 46, 56, {shirt: [INK, TEAL, '#C2546B'][i], accent})).join('')}
    <rect x="18" y="84" width="307" height="14" rx="7" fill="#DCE6EA"/><rect x="18" y="84" width="196" height="14" rx="7" fill="${accent}"/>
    ${marks.map(([x, text], i) => `<circle cx="${x}" cy="91" r="12" fill="${i < 2 ? accent : '#fff'}" stroke="${i < 2 ? '#fff' : LINE}" stroke-width="2.5"/>${i < 2 ? `<path d="M${x - 5} 91l3.7 4 6.5-7.5" stroke="#fff" stroke-width="2.6" fill="none" stroke-linecap="round" stroke-linejoin="round"/>` : ''}${type(text, x, 126, 19, INK)}`).join('')}`,
    )
  },
}

/** One pick: a player, a number and two answers. */
const pick = (x, y, w, {shirt = INK, name, line, answer, accent}) => `
  <g transform="translate(${x} ${y})"><rect width="${w}" height="92" rx="10" fill="#fff" stroke="${LINE}" stroke-width="1.2"/>
  <clipPath id="c${x}-${y}"><rect x="10" y="10" width="62" height="72" rx="7"/></clipPath>
  <g clip-path="url(#c${x}-${y})"><rect x="10" y="10" width="62" height="72" fill="${PALE}"/><circle cx="41" cy="38" r="13" fill="#D9A27C"/><path d="M12 90c0-24 10-34 29-34s29 10 29 34z" fill="${shirt}"/></g>
  ${type(name, 84, 27, 16, INK, {anchor: 'start'})}${type(line, 84, 46, 14, TEAL, {anchor: 'start'})}
  ${['OVER', 'UNDER']
    .map((text, i) => {
      const width = (w - 102) / 2
      const chosen = i === answer
      return pill(
        84 + i * (width + 8),
        56,
        width,
        25,
        chosen ? accent : '#fff',
        text,
        {ink: chosen ? '#fff' : INK, stroke: chosen ? accent : LINE, size: 13},
      )
    })
    .join('')}</g>`

/**
 * The content shares the sheet's coordinates and is painted last, so it has to start below the
 * dark header, which ends at y 62. The header's path follows the frame's 18 unit corners: at w 338
 * it runs from x 1 to 19 + 300 + 18 = 337, as the frame does.
 */
const sheet = (w, h, title, content, accent) =>
  svg(
    w,
    h,
    `
  <rect x="1" y="1" width="${w - 2}" height="${h - 2}" rx="18" fill="${PALE}" stroke="${LINE}" stroke-width="1.2"/>
  <path d="M1 62V19A18 18 0 0 1 19 1h${w - 38}a18 18 0 0 1 18 18v43z" fill="${INK}"/>${bolt(20, 18, 1.1, accent)}${type(title, 50, 40, 23, '#fff', {anchor: 'start', lean: 8})}${content}`,
  )

const step = (n, x, y, text, accent) =>
  `<circle cx="${x}" cy="${y}" r="13" fill="${accent}"/>${type(n, x, y + 6, 17, '#fff')}${type(text, x + 22, y + 6, 17, INK, {anchor: 'start'})}`

/**
 * Made for a sheet 338 wide: the cards cover 26 to 156 and 182 to 312, and the badge sits at 169,
 * halfway. Its 30 units are wider than the gap of 26, so it comes last to lie over both cards.
 */
const versus = (y, accent) => {
  const side = (x, shirt, name, chosen) =>
    `<g transform="translate(${x} ${y})"><rect width="130" height="112" rx="10" fill="#fff" stroke="${chosen ? accent : LINE}" stroke-width="${chosen ? 3 : 1.2}"/><circle cx="65" cy="34" r="15" fill="#D9A27C"/><path d="M33 82c0-20 11-29 32-29s32 9 32 29z" fill="${shirt}"/>${type(name, 65, 102, 15, INK)}${chosen ? tick(128, 4, 11, accent) : ''}</g>`
  return `${side(26, INK, 'Player A', true)}${side(182, '#C2546B', 'Player B', false)}<circle cx="169" cy="${y + 54}" r="15" fill="${AMBER}"/>${type('VS', 169, y + 59.5, 15, '#fff')}`
}

const pages = {
  // An answer of 0 marks OVER. That button covers x 102 to 202 and y 174 to 199 here, so the
  // finger at 170 192 rests on it; moving the pick means moving the finger too. The four prize
  // boxes end at 18 + 231 + 71 = 320, level with the pick.
  overUnder: accent =>
    sheet(
      338,
      470,
      'OVER OR UNDER?',
      `
    ${step(1, 32, 92, 'Pick how much a player does', accent)}
    ${pick(18, 118, 302, {name: 'J. Miller', line: '24.5 Points', answer: 0, accent})}${finger(170, 192, 0.8)}
    ${step(2, 32, 264, 'Add more picks to win more', accent)}
    ${[
      ['2', '3x'],
      ['3', '6x'],
      ['4', '10x'],
      ['5', '20x'],
    ]
      .map(
        ([n, prize], i) =>
          `<rect x="${18 + i * 77}" y="288" width="71" height="70" rx="9" fill="${i === 3 ? accent : '#fff'}" stroke="${i === 3 ? accent : LINE}" stroke-width="1.2"/>${type(`${n} picks`, 53.5 + i * 77, 310, 14, i === 3 ? '#fff' : TEAL)}${type(prize, 53.5 + i * 77, 344, 28, i === 3 ? '#fff' : INK)}`,
      )
      .join('')}
    ${step(3, 32, 394, 'Choose your entry fee and play', accent)}${pill(70, 420, 198, 34, accent, 'SUBMIT ENTRY', {size: 17})}`,
      accent,
    ),
  // The live bars share a track of 232 units and w is cut to 86 percent: 232 gives 199.5 and 170
  // gives 146.2. A w above about 269 would run past the track.
  matchups: accent =>
    sheet(
      338,
      470,
      'MATCHUPS',
      `
    ${step(1, 32, 92, 'Two players, one question', accent)}${type('Who scores more?', 169, 138, 21, INK)}${versus(156, accent)}${finger(106, 238, 0.8)}
    ${step(2, 32, 316, 'Follow them live', accent)}
    ${[
      ['Player A', 232, INK],
      ['Player B', 170, '#C2546B'],
    ]
      .map(
        ([name, w, fill], i) =>
          `${type(name, 26, 358 + i * 30, 14, INK, {anchor: 'start'})}<rect x="84" y="${346 + i * 30}" width="232" height="15" rx="7.5" fill="#DCE6EA"/><rect x="84" y="${346 + i * 30}" width="${w * 0.86}" height="15" rx="7.5" fill="${fill}"/>`,
      )
      .join('')}
    ${step(3, 32, 430, 'The right pick wins', accent)}${tick(296, 430, 14, '#00A318')}`,
      accent,
    ),
  // The boxes grow upwards from one base line: y falls by 34 as the height rises by 34, so 352 +
  // 82 and 284 + 150 both end at 434.
  multiLineFtue: accent =>
    sheet(
      343,
      480,
      'PICK YOUR LINE',
      `
    ${step(1, 32, 92, 'Choose a player and a line', accent)}
    ${pick(18, 118, 307, {name: 'S. Carter', line: '6.5 Rebounds', answer: 0, accent})}
    ${step(2, 32, 246, 'A bolder line pays more', accent)}
    ${[
      ['6.5', '1x'],
      ['8.5', '1.5x'],
      ['10.5', '2.5x'],
    ]
      .map(
        ([line, prize], i) =>
          `<g transform="translate(${18 + i * 104} ${352 - i * 34})"><rect width="99" height="${82 + i * 34}" rx="10" fill="${i === 2 ? accent : '#fff'}" stroke="${i === 2 ? accent : LINE}" stroke-width="1.2"/>${type(line, 49.5, 32, 23, i === 2 ? '#fff' : INK)}${type(prize, 49.5, 58, 20, i === 2 ? '#fff' : TEAL)}</g>`,
      )
      .join('')}${finger(290, 366, 0.75)}`,
      accent,
    ),
  // The two picks need different positions, because pick builds its clip id from x and y: c18-114
  // and c18-212. The prize row is fixed text, so 1.5 × 2 = 3 has to be kept right by hand.
  multiLine: accent =>
    sheet(
      343,
      480,
      'HOW IT WORKS',
      `
    ${step(1, 32, 92, 'Make two picks or more', accent)}
    ${pick(18, 114, 307, {name: 'S. Carter', line: '8.5 Rebounds', answer: 0, accent})}${pick(18, 212, 307, {name: 'D. Lopez', line: '21.5 Points', shirt: TEAL, answer: 1, accent})}
    ${step(2, 32, 336, 'Their lines set your prize', accent)}
    <rect x="18" y="360" width="307" height="44" rx="10" fill="#fff" stroke="${LINE}" stroke-width="1.2"/>${type('1.5x', 70, 390, 24, INK)}${type('×', 121, 390, 22, TEAL)}${type('2x', 170, 390, 24, INK)}${type('=', 219, 390, 22, TEAL)}${type('3x', 272, 391, 28, accent)}
    ${step(3, 32, 440, 'All right? You win!', accent)}`,
      accent,
    ),
}

/**
 * Eight wedges of 45° make the wheel. Each is drawn pointing up, with corners at sin and cos of
 * 22.5° (0.3827 and 0.9239) times r, then turned into place. The pointer starts at 1.16 r above
 * the centre, so leave room there: 53.4 units for r 46.
 */
const rim = (x, y, r, accent) => {
  const colours = [INK, accent, TEAL, CYAN]
  // Goes with colours by index, and i % 4 runs through both twice, so opposite wedges match. Index
  // 3 is the light cyan one, which is why its text alone is dark.
  const texts = ['2x', '5x', '3x', '50x']
  const part = i =>
    `<g transform="rotate(${i * 45})"><path d="M0 0L${-r * 0.3827} ${-r * 0.9239}A${r} ${r} 0 0 1 ${r * 0.3827} ${-r * 0.9239}z" fill="${colours[i % 4]}"/>${type(texts[i % 4], 0, -r * 0.66, r * 0.2, i % 4 === 3 ? INK : '#fff')}</g>`
  return `<g transform="translate(${x} ${y})">${Array.from({length: 8}, (_, i) => part(i)).join('')}<circle r="${r}" fill="none" stroke="${AMBER}" stroke-width="${r * 0.08}"/><circle r="${r * 0.17}" fill="#fff" stroke="${AMBER}" stroke-width="${r * 0.05}"/><path d="M${-r * 0.11} ${-r * 1.16}h${r * 0.22}l${-r * 0.11} ${r * 0.3}z" fill="#fff" stroke="${INK}" stroke-width="${r * 0.03}"/></g>`
}

/**
 * The narrow picks leave (212 - 102) / 2 = 55 units for each answer button. They end at x 216 and
 * the wheel begins near 243, which leaves the arrow its place from 224 to 236.
 */
const wheelPicks = accent =>
  svg(
    343,
    196,
    `
  ${pick(4, 4, 212, {name: 'J. Miller', line: '24.5 Points', answer: 0, accent})}${pick(4, 100, 212, {name: 'D. Lopez', line: '7.5 Assists', shirt: TEAL, answer: 1, accent})}
  <path d="M224 96h12m-5-6 6 6-6 6" stroke="${accent}" stroke-width="3.5" fill="none" stroke-linecap="round" stroke-linejoin="round"/>${rim(291, 98, 46, accent)}`,
  )

/**
 * Puts a white rim around any shape: the filter widens the silhouette by 5 units, softens it,
 * turns it white, sharpens its edge by tripling the alpha, and lays the drawing on top. The filter
 * area is enlarged by 20 percent a side so the rim isn't cut, but content still needs over 5 units
 * of space to the picture's border.
 */
const sticker = content =>
  svg(
    200,
    200,
    `<defs><filter id="edge" x="-20%" y="-20%" width="140%" height="140%"><feMorphology in="SourceAlpha" operator="dilate" radius="5"/><feGaussianBlur stdDeviation=".6"/><feComponentTransfer result="rim"><feFuncR type="linear" slope="0" intercept="1"/><feFuncG type="linear" slope="0" intercept="1"/><feFuncB type="linear" slope="0" intercept="1"/><feFuncA type="linear" slope="3"/></feComponentTransfer><feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter></defs><g filter="url(#edge)">${content}</g>`,
  )

/**
 * Ten corners, 36° apart, alternate between r and half of r, starting straight up. The stroke in
 * the fill's colour rounds the tips and adds 0.07 r outside them.
 */
const star = (x, y, r, fill) =>
  `<path d="M${Array.from({length: 10}, (_, i) => {
    const [reach, angle] = [i % 2 ? r * 0.5 : r, (i * Math.PI) / 5]
    return `${x + reach * Math.sin(angle)} ${y - reach * Math.cos(angle)}`
  }).join(
    'L',
  )}z" fill="${fill}" stroke="${fill}" stroke-width="${r * 0.14}" stroke-linejoin="round"/>`

const coin = (x, y, r) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${AMBER}"/><circle cx="${x}" cy="${y}" r="${r * 0.78}" fill="none" stroke="#fff" stroke-width="${r * 0.09}" opacity=".8"/>${type('$', x, y + r * 0.42, r * 1.2, '#fff')}`

/**
 * Keys such as bolt, star and mascot make no variables, so the calls inside still reach the
 * functions of those names. Within a drawing, later shapes cover earlier ones: the rocket's flame
 * and the medal's ribbons come first for that reason. The mascot is cut at 286 to give it a
 * straight lower edge, at 14 + 286 × .62 = 191.3, with room for the rim.
 */
const celebrations = {
  mascot: `<g transform="translate(10 14) scale(.62)"><clipPath id="half"><rect width="300" height="286"/></clipPath><g clip-path="url(#half)">${mascot()}</g></g>`,
  crown: `<path d="M24 70l40 34 36-64 36 64 40-34-16 88H40z" fill="${AMBER}" stroke="${AMBER}" stroke-width="8" stroke-linejoin="round"/><rect x="38" y="144" width="124" height="20" rx="6" fill="#D9931B"/>${[
    [24, 66],
    [100, 36],
    [176, 66],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="11" fill="${PINK}"/>`)
    .join('')}<circle cx="100" cy="122" r="11" fill="${CYAN}"/>`,
  trophy: `<path d="M56 48H26c0 34 12 50 38 52M144 48h30c0 34-12 50-38 52" stroke="#D9931B" stroke-width="13" fill="none" stroke-linecap="round"/><path d="M52 26h96v42c0 34-18 54-48 54S52 102 52 68z" fill="${AMBER}"/><path d="M92 118h16v30H92z" fill="#D9931B"/><rect x="62" y="146" width="76" height="28" rx="6" fill="${INK}"/>${star(100, 70, 24, '#fff')}`,
  rocket: `<g transform="rotate(38 100 100)"><path d="M78 150c-6 20 8 30 22 44 14-14 28-24 22-44z" fill="${AMBER}"/><path d="M66 96c-22 14-28 30-26 56l30-18zM134 96c22 14 28 30 26 56l-30-18z" fill="${PINK}"/><path d="M100 6c32 26 42 70 32 138H68C58 76 68 32 100 6z" fill="${CYAN}"/><path d="M100 6c14 11 24 26 29 44H71c5-18 15-33 29-44z" fill="${PINK}"/><circle cx="100" cy="84" r="17" fill="#fff"/><circle cx="100" cy="84" r="11" fill="${INK}"/></g>`,
  coins: `${coin(66, 124, 46)}${coin(140, 134, 38)}${coin(108, 62, 42)}`,
  flame: `<path d="M104 12c10 34 58 52 58 106 0 38-26 66-62 66s-62-26-62-64c0-28 16-44 26-62 4 16 10 24 20 28-4-28 4-54 20-74z" fill="${PINK}"/><path d="M102 88c4 22 32 30 32 58 0 20-14 34-34 34s-34-14-34-33c0-18 12-26 18-38 4 8 8 12 12 13 0-12 2-24 6-34z" fill="${AMBER}"/>`,
  star: `${star(100, 106, 86, AMBER)}<ellipse cx="78" cy="98" rx="9" ry="13" fill="${NIGHT}"/><ellipse cx="122" cy="98" rx="9" ry="13" fill="${NIGHT}"/><path d="M76 122h48c0 18-10 27-24 27s-24-9-24-27z" fill="${NIGHT}"/><path d="M86 141c4-5 8-6 14-6s10 1 14 6c-4 5-8 8-14 8s-10-3-14-8z" fill="${PINK}"/>`,
  bolt: `<g transform="translate(34 12)">${bolt(0, 0, 7.3, PINK)}</g><path d="M112 40 66 98h36l-6 40" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round" stroke-linejoin="round" opacity=".6"/>`,
  medal: `<path d="M52 14h40l26 62H82zM148 14h-40L82 76h36z" fill="${TEAL}"/><path d="M148 14h-40L94 46l14 34z" fill="${CYAN}"/><circle cx="100" cy="126" r="56" fill="${AMBER}"/><circle cx="100" cy="126" r="42" fill="#D9931B"/>${type('1', 101, 150, 68, '#fff')}`,
}

/**
 * Returns only the content, so the caller wraps it in svg and should pass both the same size.
 */
function nebula(w, h) {
  const roll = dice(31)
  const clouds = Array.from({length: 16}, (_, i) => {
    const [x, y, r] = [roll() * w, roll() * h, 90 + roll() * 150]
    // The tilt lies between -30° and 30° and is the cloud's fourth roll, after x, y and radius.
    // The remainder of i picks one of the gradients cloud0 to cloud2 defined below, so a change to
    // their number has to be made in both places.
    return `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.7}" transform="rotate(${roll() * 60 - 30} ${x} ${y})" fill="url(#cloud${i % 3})"/>`
  })
  return `<defs>${fade('space', '#07121F', '#14384E')}${glow('cloud0', '#7A2F8F', 0.42)}${glow('cloud1', '#0F7C86', 0.42)}${glow('cloud2', PINK, 0.16)}</defs><rect width="${w}" height="${h}" fill="url(#space)"/>${clouds.join('')}${stars(w, h, 190, 41)}`
}

/**
 * Fill, stroke and line caps are inherited from the outer group. The three middles are at half the
 * header's height, 78, and the second is at half its width, 171.5.
 */
const balls = `
  <g fill="none" stroke="#fff" stroke-width="3" opacity=".9" stroke-linecap="round">
    <g transform="translate(70 78)"><circle r="30"/><path d="M-30 0H30M0-30V30M-21-21C-8-8-8 8-21 21M21-21C8-8 8 8 21 21"/></g>
    <g transform="translate(171.5 78) rotate(-32)"><path d="M-40 0C-24-26 24-26 40 0 24 26-24 26-40 0zM-14 0h28M-8-5V5M0-5V5M8-5V5M-27-13v26M27-13v26"/></g>
    <g transform="translate(273 78)"><circle r="30"/><path d="M-19-23C-6-10-6 10-19 23M19-23C6-10 6 10 19 23M-15-14l6-3M-11-4l7-1M-11 6l7 1M-15 16l6 2M15-14l-6-3M11-4l-7-1M11 6l-7 1M15 16l-6 2"/></g>
  </g>`

/**
 * The path comes without its extension, since the second name adds a suffix before it. Only what
 * draw paints with accent differs between the two pictures.
 */
const partnered = (path, draw) => ({
  [`${path}.png`]: draw(PINK),
  [`${path}_ostrel.png`]: draw(GREEN),
})

/**
 * Each page yields an object of two pictures, which Object.assign merges into one, so four pages
 * give eight entries. Paths must be unique, because a later entry silently replaces an earlier one
 * with the same key.
 */
export default {
  ...partnered('dfs/assets/squad/htp_step1', steps.step1),
  ...partnered('dfs/assets/squad/htp_step2', steps.step2),
  ...partnered('dfs/assets/wheels/pickSelection', wheelPicks),
  ...Object.assign(
    {},
    ...Object.entries(pages).map(([name, draw]) =>
      partnered(`dfs/assets/howToPlay/${name}`, draw),
    ),
  ),
  ...Object.fromEntries(
    Object.entries(celebrations).map(([id, content]) => [
      `dfs/assets/wheels/celebration/${id}.png`,
      sticker(content),
    ]),
  ),
  'dfs/assets/nebula.png': svg(375, 812, nebula(375, 812)),
  'dfs/assets/multisportQuestionHeaderBackground.png': svg(
    343,
    156,
    `<defs>${fade('ground', NAVY, '#0F5E7A', {x2: 1})}</defs><rect width="343" height="156" fill="url(#ground)"/>
    ${[0, 1, 2, 3, 4, 5].map(i => `<path d="M${i * 76 - 60} 156 ${i * 76 + 30} 0h34l-90 156z" fill="#fff" opacity=".045"/>`).join('')}${balls}`,
  ),
}
