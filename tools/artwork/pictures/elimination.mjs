/*
 * Draws a heads-or-tails game's pictures as SVG text and exports them as an object that maps .png
 * paths to pictures. Both coins are built once as whole SVGs, exported at full size, and embedded
 * again through nested in the small icons and the logo. The scattered parts use seeded numbers, so
 * each run gives the same text.
 */
import {CYAN, dice, fade, glow, stars, svg, type} from './kit.mjs'

const GOLD = '#FFD864'
const ORANGE = '#F29A0B'
const DEEP = '#B86A00'

/**
 * Both coins carry this gradient and the logo defines it again for its lettering, so the id occurs
 * several times in one picture. That works because the definitions are equal.
 */
const gold = fade('gold', '#FFF3C4', ORANGE)

/** A coin of 141 units with a milled edge. */
const coin = face =>
  svg(
    141,
    141,
    `<defs>${gold}${fade('rim', GOLD, DEEP)}</defs>
  <circle cx="70.5" cy="70.5" r="69" fill="url(#rim)"/>
  <circle cx="70.5" cy="70.5" r="64" fill="none" stroke="${DEEP}" stroke-width="5" stroke-dasharray="2.6 4.1" opacity=".6"/>
  <circle cx="70.5" cy="70.5" r="57" fill="url(#gold)" stroke="${DEEP}" stroke-width="2"/>${face}`,
  )

/**
 * Uses the coordinates of the kit's mascot: the face's middle at x 145 lands on 26 + 145 × .305 =
 * 70.2, close to the coin's centre at 70.5.
 */
const head = `<g transform="translate(26 20) scale(.305)"><g fill="${DEEP}" stroke="${DEEP}" stroke-linejoin="round" stroke-width="6"><path d="M104 104 76 34l26 16 2-30 40 62zM186 104l28-70-26 16-2-30-40 62z"/><path d="M76 274c-1-38 22-58 69-58s70 20 69 58z"/></g>
  <rect x="66" y="76" width="158" height="140" rx="66" fill="#FFE9A3" stroke="${DEEP}" stroke-width="9"/>
  <g fill="${DEEP}"><ellipse cx="116" cy="134" rx="13" ry="17"/><ellipse cx="174" cy="134" rx="13" ry="17"/><path d="M115 166h60c0 22-13 33-30 33s-30-11-30-33z"/></g></g>`
const tail = `<path transform="translate(39 27) scale(3.55)" d="M11.2 0 0 13.6h7.4L5.6 24 18 9.2h-8z" fill="#FFE9A3" stroke="${DEEP}" stroke-width="1" stroke-linejoin="round"/>`

const [heads, tails] = [coin(head), coin(tail)]
/**
 * SVG applies transforms from right to left: the coin's centre moves to 0 0, is scaled and turned
 * there, then goes to x y. A size of 48 gives a scale of 48 / 141, about .34.
 */
const nested = (picture, x, y, size, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 141}) translate(-70.5 -70.5)">${picture}</g>`

/**
 * The outlined copy must come first, as the gold one then covers the inner half of its stroke and
 * leaves 7 units showing.
 */
const title = (text, y, size) =>
  type(text, 187.5, y, size, '#0F0567', {
    face: 'Teko',
    more: 'stroke="#0F0567" stroke-width="14" stroke-linejoin="round"',
  }) + type(text, 187.5, y, size, 'url(#gold)', {face: 'Teko'})

/**
 * Each beam fills half its step, so light and gap are equally wide: 20 beams start 18° apart and
 * span 9° each.
 */
const beams = (x, y, count) =>
  Array.from({length: count}, (_, i) => {
    const at = angle =>
      `${x + 900 * Math.cos(angle)} ${y + 900 * Math.sin(angle)}`
    const start = (2 * Math.PI * i) / count
    return `<path d="M${x} ${y}L${at(start)}L${at(start + Math.PI / count)}z" fill="#fff" opacity=".045"/>`
  }).join('')

function confetti(width, height, count) {
  const roll = dice(77)
  return Array.from({length: count}, () => {
    // Each piece takes five rolls: x, y, colour, turn and opacity. Reordering them changes the
    // whole scatter.
    const [x, y] = [roll() * width, roll() * height]
    const fill = [GOLD, '#C237F1', CYAN, '#48BFF1'][Math.floor(roll() * 4)]
    return `<rect x="${x}" y="${y}" width="5" height="9" rx="1" transform="rotate(${roll() * 180} ${x} ${y})" fill="${fill}" opacity="${0.3 + roll() * 0.5}"/>`
  }).join('')
}

const folder = 'elimination-game/images'

export default {
  [`${folder}/heads.png`]: heads,
  [`${folder}/tails.png`]: tails,
  [`${folder}/headsSmall.png`]: svg(48, 48, nested(heads, 24, 24, 48)),
  [`${folder}/tailsSmall.png`]: svg(48, 48, nested(tails, 24, 24, 48)),
  [`${folder}/mirellLogo.png`]: svg(
    375,
    303,
    `<defs>${gold}${glow('halo', '#C237F1', 0.7)}</defs>
    <ellipse cx="187.5" cy="150" rx="187" ry="150" fill="url(#halo)"/>
    ${nested(heads, 128, 82, 112, -10)}${nested(tails, 247, 82, 112, 10)}
    ${title('HEADS OR TAILS', 204, 60)}${title('LAST ONE STANDING', 250, 34)}`,
  ),
  [`${folder}/splash.png`]: svg(
    375,
    700,
    `<defs>${fade('ground', '#3822AC', '#041364')}${glow('halo', '#8200CA', 0.8)}</defs>
    <rect width="375" height="700" fill="url(#ground)"/><circle cx="187" cy="230" r="330" fill="url(#halo)"/>${beams(187, 230, 20)}${stars(375, 700, 60, 5)}${confetti(375, 700, 46)}`,
  ),
  [`${folder}/timerLines.png`]: svg(
    432,
    149,
    Array.from(
      {length: 12},
      (_, i) =>
        // Drawn 400 high, they repeat every 100 and can slide on without a seam.
        `<path d="M${i * 37.25} 149 ${i * 37.25 + 18} 0h14l-18 149z" fill="#fff"/>`,
    ).join(''),
  ),
  [`${folder}/glare.png`]: svg(
    200,
    200,
    `<defs>${glow('shine', '#fff', 0.9)}</defs><circle cx="100" cy="100" r="60" fill="url(#shine)"/><ellipse cx="100" cy="100" rx="100" ry="7" fill="url(#shine)"/><ellipse cx="100" cy="100" rx="7" ry="100" fill="url(#shine)"/>`,
  ),
  [`${folder}/defaultProfile.png`]: svg(
    75,
    75,
    `<defs>${fade('ground', '#3822AC', '#041364')}</defs><rect width="75" height="75" fill="url(#ground)"/><g fill="${CYAN}"><ellipse cx="37.5" cy="29.5" rx="14.3" ry="16.5"/><path d="M3.5 77c0-20 12-27 34-27s34 7 34 27z"/></g>`,
  ),
}
