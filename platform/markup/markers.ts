export type SpanKind =
  | 'link'
  | 'support'
  | 'responsibleGaming'
  | 'settings'
  | 'phone'
  | 'email'
  | 'italics'
  | 'alternate'
  | 'bold'
  | 'numbered'

/** What turns a run of text into a span, in the order in which they claim their runs. */
export type Markers = readonly (readonly [SpanKind, RegExp])[]

const LINK = ['link', /@@(.*?)@@/g] as const

/**
 * These have no delimiters. A phone number's match begins with the character in front of it,
 * since Safari before 16.4 can't read a look-behind, nor anything else of such a script.
 */
const CONTACTS: Markers = [
  [
    'phone',
    /(^|[^\w.])((?:\+?\d{1,3}[-. ])?(?:\(\d{3}\) ?|\d{3}[-. ]?)\d{3}[-. ]?\d{4})(?!\w)/g,
  ],
  ['email', /[\w.%+-]+@[a-z\d-]+(?:\.[a-z\d-]+)+/gi],
]

const EMPHASES: Markers = [
  ['italics', /\^\^(.*?)\^\^/gs],
  ['alternate', /&&(.*?)&&/gs],
  ['bold', /\*\*(.*?)\*\*/gs],
]

/** A style of the caller's, by its place: "##0##text##0##". */
const NUMBERED = ['numbered', /##(\d+)##(.*?)##\1##/g] as const

export const golfMarkers: Markers = [LINK, ...CONTACTS, ...EMPHASES, NUMBERED]

export const fantasyMarkers: Markers = [
  LINK,
  ['support', /%%(.*?)%%/g],
  // Its own marker would claim the numbered ones' opening.
  NUMBERED,
  ['responsibleGaming', /##(.*?)##/g],
  ['settings', /!!(.*?)!!/g],
  ...CONTACTS,
  ...EMPHASES,
]
