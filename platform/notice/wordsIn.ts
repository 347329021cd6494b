export type Shown = {
  nodeType: number
  textContent: string
  childNodes: ArrayLike<Shown>
}

const TEXT = 3

/** What a view shows, with a blank from one text to the next. */
export function wordsIn({childNodes, textContent}: Shown): string {
  const parts = Array.from(childNodes)
  if (parts.some(({nodeType}) => nodeType === TEXT)) return textContent
  return parts.map(wordsIn).filter(Boolean).join(' ')
}
