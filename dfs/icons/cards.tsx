/*
 * Draws payment card badges on a common 32 by 21 face. Most are lists of outlines with a flat
 * colour each, handed to badge. JCB needs gradients, so it has a component of its own and a twin
 * that writes markup; both read the same panel table, which keeps them alike.
 */
import {COLORS} from '@dfs/styles/colors'
import {useId} from 'react'
import {Path} from 'react-native-svg'
import * as art from './artwork/cards'
import {badge, drawing, glyph, heightFor} from './drawing'
import {Gradient} from './Gradient'

const {BASE_SURFACE, PRIMARY_TEXT} = COLORS
/**
 * Also the box from which the markup's height is worked out, and repeated there in its viewBox, so
 * the two must change together.
 */
const CARD = [32, 21] as const

/**
 * Pairs of outline and colour, painted in order: the face has to come first or it would cover the
 * letters.
 */
export const VisaIcon = badge(CARD, [
  [art.face, BASE_SURFACE],
  [art.visaA, PRIMARY_TEXT],
  [art.visaS, PRIMARY_TEXT],
  [art.visaFlag, '#F9B50B'],
  [art.visaV, PRIMARY_TEXT],
  [art.visaI, PRIMARY_TEXT],
])

export const AmexIcon = badge(CARD, [
  [art.face, '#2557D6'],
  [art.amex, 'white'],
])

export const MasterCardIcon = badge(CARD, [
  [art.face, BASE_SURFACE],
  [art.lens, '#FF5F00'],
  [art.leftDisc, '#EB001B'],
  [art.rightDisc, '#F79E1B'],
])

/**
 * The cast keeps each pair a tuple, because map would otherwise infer an array of any length.
 */
export const DiscoverIcon = badge(CARD, [
  [art.face, BASE_SURFACE],
  [art.discoverO, '#F26E21'],
  ...art.discoverLetters.map(d => [d, PRIMARY_TEXT] as [string, string]),
])

export const DinersClubIcon = badge(CARD, [
  [art.face, '#CCECFF'],
  [art.dinersBase, '#0079BE'],
  [art.dinersDisc, 'white'],
  [art.dinersArcs, '#0079BE'],
])

export const GenericCardIcon = glyph(art.genericCard, {box: [24, 18]})

/** From the left to the right edge of each letter's panel. */
const JCB_PANELS = [
  {name: 'b', d: art.jcbB, x: art.jcbPanels.b, stops: ['#007B40', '#55B330']},
  {name: 'j', d: art.jcbJ, x: art.jcbPanels.j, stops: ['#1D2970', '#006DBA']},
  {name: 'c', d: art.jcbC, x: art.jcbPanels.c, stops: ['#6E2B2F', '#E30138']},
] as const
/**
 * Half the card's height of 21. Both ends of a gradient lie on it, so the colours run straight
 * from left to right.
 */
const MIDDLE = 10.5

export function JCBIcon({width}: {width: number}) {
  // Prefixes the ids of all three gradients. The fills below must put the id and the panel's name
  // together in the same way, or the letters lose their colours.
  const id = useId()
  return drawing(
    {width, box: CARD, fill: 'none'},
    ...JCB_PANELS.map(({name, x: [left, right], stops}) => (
      <Gradient
        key={`gradient-${name}`}
        id={id + name}
        from={[left, MIDDLE]}
        to={[right, MIDDLE]}
        stops={stops.map((stopColor, offset) => ({stopColor, offset}))}
      />
    )),
    <Path d={art.face} fill={BASE_SURFACE} />,
    <Path d={art.jcbFrame} fill="white" />,
    ...JCB_PANELS.map(({name, d}) => (
      <Path key={name} d={d} fill={`url(#${id}${name})`} />
    )),
  )
}

/** The same badge as markup, for pages that are written as text. */
export function JCBString({width}: {width: number}): string {
  // Writes its arguments into the markup unescaped, so they must hold no quotes or angle brackets.
  const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`
  // The ids are fixed here, as a plain function can't call useId; copies on one page repeat them,
  // with identical gradients behind each. The first stop has no offset because SVG takes 0 by
  // default. The two empty strings at the end make the markup finish with two line breaks.
  return [
    `<svg width="${width}" height="${heightFor(width, CARD)}" viewBox="0 0 32 21" fill="none" xmlns="http://www.w3.org/2000/svg">`,
    path(art.face, BASE_SURFACE),
    path(art.jcbFrame, 'white'),
    ...JCB_PANELS.map(({name, d}) => path(d, `url(#jcb-${name})`)),
    '<defs>',
    ...JCB_PANELS.flatMap(({name, x: [x1, x2], stops}) => [
      `<linearGradient id="jcb-${name}" x1="${x1}" y1="${MIDDLE}" x2="${x2}" y2="${MIDDLE}" gradientUnits="userSpaceOnUse">`,
      `<stop stop-color="${stops[0]}"/>`,
      `<stop offset="1" stop-color="${stops[1]}"/>`,
      '</linearGradient>',
    ]),
    '</defs>',
    '</svg>',
    '',
    '',
  ].join('\n')
}
