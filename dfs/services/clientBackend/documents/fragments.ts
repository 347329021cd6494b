/** Selections that several documents repeat, as text to put after a field. */

export const text = '{ i18nKey additionalOptions }'

/**
 * For texts whose additionalOptions are not needed.
 */
export const key = '{ i18nKey }'

export const image = '{ type path source }'

/**
 * Has no braces, so other fields can be put beside it; badge is the closed form.
 */
export const badgeFields = `
  abbreviation accentColor color
  image ${image}
  jerseyNumber league secondaryColor
`

export const badge = `{ ${badgeFields} }`

export const lock = '{ type details { lockTime } }'

export const grouping = '{ identifier type }'

/**
 * Filled in when the module loads, so text must be declared above it; the same holds for image in
 * the fragments that use it.
 */
export const statPopup = `{
  title ${text}
  subTitle ${text}
  table ${text}
  body ${text}
}`

export const team = '{ _id league abbreviation color }'

export const cards =
  '{ _id lastDigits holderName cardType cardExpiry { month year } }'

export const lobbyCard = `{
  _id title status type renderType
  lobby {
    title ${text}
    image ${image}
  }
}`

export const scoreGroup = `{
  score
  title ${text}
  scoring ${text}
  winnings ${text}
  users {
    userId username entryId
    image ${image}
  }
}`
