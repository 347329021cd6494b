export type SpanKind =
  'link' | 'phone' | 'email' | 'italics' | 'alternate' | 'bold' | 'numbered'

export type Span = {
  text: string
  /** Absent for plain text. */
  kind?: SpanKind
  /** Which of the caller's styles a numbered span takes. */
  number?: number
  /** What a press opens: in the app, in a browser, or by dialling or mailing. */
  opens?: {address: string; by: 'app' | 'browser' | 'system'}
}

type Rule = {pattern: RegExp; claim: (match: string, inside: string) => Span}

const LINK_OPENERS: Record<string, 'app' | 'browser' | undefined> = {
  internal: 'app',
  external: 'browser',
}

/** Written as address, kind and label; the address is never shown. */
function link(_: string, inside: string): Span {
  const [address = '', kind = '', text] = inside.split(';')
  const by = LINK_OPENERS[kind]
  return {
    text: text ?? '',
    kind: 'link',
    ...(by && {opens: {address, by}}),
  }
}

const contact =
  (kind: 'phone' | 'email', scheme: string) =>
  (match: string): Span => ({
    text: match,
    kind,
    opens: {address: scheme + match, by: 'system'},
  })

const inside =
  (kind: SpanKind, number?: number) =>
  (_: string, text: string): Span => ({text, kind, number})

/** In the order in which they claim their spans. */
const RULES: Rule[] = [
  {pattern: /@@(.*?)@@/g, claim: link},
  {
    pattern:
      /(?<![\w.])(?:\+?\d{1,3}[-. ])?(?:\(\d{3}\) ?|\d{3}[-. ]?)\d{3}[-. ]?\d{4}(?!\w)/g,
    claim: contact('phone', 'tel:'),
  },
  {
    pattern: /[\w.%+-]+@[a-z\d-]+(?:\.[a-z\d-]+)+/gi,
    claim: contact('email', 'mailto:'),
  },
  {pattern: /\^\^(.*?)\^\^/gs, claim: inside('italics')},
  {pattern: /&&(.*?)&&/gs, claim: inside('alternate')},
  {pattern: /\*\*(.*?)\*\*/gs, claim: inside('bold')},
]

const numbered = (number: number): Rule => ({
  pattern: new RegExp(`##${number}##(.*?)##${number}##`, 'g'),
  claim: inside('numbered', number),
})

function apply({pattern, claim}: Rule, span: Span): Span[] {
  if (span.kind) return [span]
  const spans: Span[] = []
  let end = 0
  for (const match of span.text.matchAll(pattern)) {
    spans.push({text: span.text.slice(end, match.index)})
    spans.push(claim(match[0], match[1] ?? ''))
    end = match.index + match[0].length
  }
  return [...spans, {text: span.text.slice(end)}]
}

/**
 * Splits a text at its markers: "@@address;internal;label@@", "^^italic^^",
 * "&&alternate&&", "**bold**" and "##0##in the caller's first style##0##".
 * What one rule has claimed no later one reads, so markers don't nest.
 */
export function parseMarkup(text: string, numberedStyles = 0): Span[] {
  const rules = [
    ...RULES,
    ...Array.from({length: numberedStyles}, (_, number) => numbered(number)),
  ]
  return rules
    .reduce((spans, rule) => spans.flatMap(span => apply(rule, span)), [
      {text},
    ] as Span[])
    .filter(span => span.text)
}
