type Field = {name: string; alias: string; fields: Field[]}

/**
 * What a document asks for of an answer, under the names that it gives, with
 * null for what isn't there. So a field that the app forgot to ask for is
 * missing here as well. A document without a selection gets everything.
 */
export function selected(query: string, answer: object): object {
  const [, ...tokens] = withoutArguments(query).match(/\w+|[{}:]/g) ?? []
  const start = tokens.indexOf('{')
  if (start < 0) return answer
  return pick(answer, fieldsOf(tokens.slice(start + 1))) as object
}

function withoutArguments(query: string): string {
  const shorter = query.replace(/\([^()]*\)/g, ' ')
  return shorter === query ? query : withoutArguments(shorter)
}

/** Takes the tokens of one selection, with the brace that ends it. */
function fieldsOf(tokens: string[]): Field[] {
  const fields: Field[] = []
  for (;;) {
    const alias = tokens.shift()
    if (!alias || alias === '}') return fields
    let name = alias
    if (tokens[0] === ':') {
      tokens.shift()
      name = tokens.shift() ?? ''
    }
    const hasOwn = tokens[0] === '{'
    if (hasOwn) tokens.shift()
    fields.push({name, alias, fields: hasOwn ? fieldsOf(tokens) : []})
  }
}

function pick(value: unknown, fields: Field[]): unknown {
  if (value === undefined || value === null) return null
  if (fields.length === 0) return value
  if (Array.isArray(value)) return value.map(item => pick(item, fields))
  const record = value as Record<string, unknown>
  return Object.fromEntries(
    fields.map(({name, alias, fields}) => [alias, pick(record[name], fields)]),
  )
}
