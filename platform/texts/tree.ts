/** Texts by name, in groups of any depth; a key joins the names with dots. */
export type TextTree = {readonly [name: string]: string | TextTree}

export function findText(
  tree: TextTree | undefined,
  key: string,
): string | TextTree | undefined {
  let found: string | TextTree | undefined = tree
  let start = 0
  while (typeof found === 'object') {
    const dot = key.indexOf('.', start)
    const name = dot < 0 ? key.slice(start) : key.slice(start, dot)
    found = Object.hasOwn(found, name) ? found[name] : undefined
    if (dot < 0) return found
    start = dot + 1
  }
}

/** Both trees in one; where both have a text, the one from `over` stands. */
export function mergeTrees(under: TextTree, over: TextTree): TextTree {
  if (under === over) return over
  const merged = new Map(Object.entries(under))
  for (const [name, value] of Object.entries(over)) {
    const present = merged.get(name)
    const bothGroups = typeof present === 'object' && typeof value === 'object'
    merged.set(name, bothGroups ? mergeTrees(present, value) : value)
  }
  return Object.fromEntries(merged)
}
