/**
 * Fills a text in two steps: compile splits it into plain, value and nested parts, and fill joins
 * those with the options of the call. The parts hold names and never values, so one compiled list
 * per template can stay in the map and serve later calls with other options.
 */
export type TextOptions = Readonly<Record<string, unknown>>

export type Formatters = Readonly<Record<string, (value: unknown) => unknown>>

type Part =
  | {kind: 'plain'; text: string}
  | {kind: 'value'; option: string; formatter?: string}
  | {kind: 'nested'; key: Part[]; formatter?: string}

/** "{{option}}", "{{- option, formatter}}" */
const VALUE = /\{\{-?\s*([^{},]*?)\s*(?:,\s*(\w+)\s*)?\}\}/
/** "$t(key)", "$t({{option}}, formatter)" */
const NESTED = /\$t\(((?:\{\{[^{}]*\}\}|[^(){}])*?)(?:,\s*(\w+)\s*)?\)/
/**
 * The order of the two patterns fixes the groups that compile unpacks: option and formatter first,
 * then key and formatter. matchAll works on a copy of the expression, so compile can call itself
 * inside its loop.
 */
const MARKS = new RegExp(`${VALUE.source}|${NESTED.source}`, 'g')

const compiled = new Map<string, readonly Part[]>()

/**
 * Fills a text's marks. Only marks of the text itself count: a value that
 * happens to look like one, such as what a player typed, is shown as it is.
 */
export function fillTemplate(
  template: string,
  options: TextOptions,
  formatters: Formatters,
  lookUp: (key: string) => string,
): string {
  let parts = compiled.get(template)
  if (!parts) {
    parts = compile(template)
    compiled.set(template, parts)
  }
  return fill(parts, options, formatters, lookUp)
}

function fill(
  parts: readonly Part[],
  options: TextOptions,
  formatters: Formatters,
  lookUp: (key: string) => string,
): string {
  let text = ''
  for (const part of parts) {
    if (part.kind === 'plain') {
      text += part.text
      continue
    }
    const value =
      part.kind === 'value'
        ? options[part.option]
        : lookUp(fill(part.key, options, formatters, lookUp))
    // A formatter that nobody registered leaves the value as it is. One that exists is called even
    // for an absent value, and what is null or undefined after that adds nothing, while 0 is
    // shown.
    const format = part.formatter && formatters[part.formatter]
    text += (format ? format(value) : value) ?? ''
  }
  return text
}

function compile(template: string): Part[] {
  const parts: Part[] = []
  let end = 0
  for (const match of template.matchAll(MARKS)) {
    const [mark, option, valueFormatter, key, nestedFormatter] = match
    if (match.index > end) {
      parts.push({kind: 'plain', text: template.slice(end, match.index)})
    }
    parts.push(
      key === undefined
        ? {kind: 'value', option: option ?? '', formatter: valueFormatter}
        : {kind: 'nested', key: compile(key), formatter: nestedFormatter},
    )
    end = match.index + mark.length
  }
  if (end < template.length) {
    parts.push({kind: 'plain', text: template.slice(end)})
  }
  return parts
}
