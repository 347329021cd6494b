import {fantasyMarkers} from '@platform/markup/markers'
import {parseMarkup} from '@platform/markup/parseMarkup'

/** A text for screen readers: without its marks, and without what is struck through. */
export const spokenText = (text: string): string =>
  parseMarkup(text, fantasyMarkers)
    .filter(({kind}) => kind !== 'italics')
    .map(span => span.text)
    .join('')
    .trim()
