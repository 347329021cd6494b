import type {Markers, SpanKind} from './markers'

export type Span = {
  text: string
  /** Absent for plain text. */
  kind?: SpanKind
  /** Which of the caller's styles a numbered span takes. */
  number?: number
  /** Where a link leads: to a page in the app, or out to a browser. */
  opens?: {address: string; by: 'app' | 'browser'}
}

const LINK_OPENERS: Record<string, 'app' | 'browser' | undefined> = {
  internal: 'app',
  external: 'browser',
}

/** Written as address, kind and label; the address is never shown. */
function link(inside: string): Span {
  const [address = '', kind = '', text = ''] = inside.split(';')
  const by = LINK_OPENERS[kind]
  return {text, kind: 'link', ...(by && {opens: {address, by}})}
}

function claim(kind: SpanKind, match: RegExpMatchArray): Span {
  const [whole, first = '', second = ''] = match
  if (kind === 'link') return link(first)
  if (kind === 'numbered') return {text: second, kind, number: Number(first)}
  if (kind === 'phone') return {text: second, kind}
  if (kind === 'email') return {text: whole, kind}
  return {text: first, kind}
}

/**
 * Splits a text at its markers. What one marker has claimed no later one reads,
 * so they don't nest. A numbered one without a style stays as it is written.
 */
export function parseMarkup(
  text: string,
  markers: Markers,
  numberedStyles = 0,
): Span[] {
  let spans: Span[] = [{text}]
  for (const [kind, pattern] of markers) {
    spans = spans.flatMap(span => {
      if (span.kind) return [span]
      const pieces: Span[] = []
      let end = 0
      for (const match of span.text.matchAll(pattern)) {
        const claimed = claim(kind, match)
        if (claimed.number !== undefined && claimed.number >= numberedStyles) {
          continue
        }
        const before = kind === 'phone' ? (match[1]?.length ?? 0) : 0
        const start = match.index + before
        pieces.push({text: span.text.slice(end, start)}, claimed)
        end = match.index + match[0].length
      }
      return [...pieces, {text: span.text.slice(end)}]
    })
  }
  return spans.filter(span => span.text)
}
