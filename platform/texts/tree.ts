/** Texts by name, in groups of any depth; a key joins the names with dots. */
export type TextTree = {readonly [name: string]: string | TextTree}

type Names<Tree> = keyof Tree & (string | number)

/** The keys of a tree's texts. */
export type KeysOf<Tree> = {
  [Name in Names<Tree>]: Tree[Name] extends string
    ? `${Name}`
    : `${Name}.${KeysOf<Tree[Name]>}`
}[Names<Tree>]

/** Fetched trees may hold anything in the place of a text. */
function isTree(value: unknown): value is TextTree {
  return typeof value === 'object' && value !== null
}

export function findText(
  tree: TextTree | undefined,
  key: string,
): string | TextTree | undefined {
  let found: string | TextTree | undefined = tree
  let start = 0
  while (isTree(found)) {
    const dot = key.indexOf('.', start)
    const name = dot < 0 ? key.slice(start) : key.slice(start, dot)
    found = Object.hasOwn(found, name) ? found[name] : undefined
    if (dot < 0) return found
    start = dot + 1
  }
}

/**
 * Both trees in one; where both have a text, the one from `over` stands. A text in the place of
 * a group, or a group in the place of a text, would leave nothing but keys to read.
 */
export function mergeTrees(under: TextTree, over: TextTree): TextTree {
  if (under === over) return over
  const merged = new Map(Object.entries(under))
  for (const [name, value] of Object.entries(over)) {
    if (!isTree(value) && typeof value !== 'string') continue
    const present = merged.get(name) ?? value
    if (isTree(present) !== isTree(value)) continue
    const areGroups = isTree(present) && isTree(value)
    merged.set(name, areGroups ? mergeTrees(present, value) : value)
  }
  return Object.fromEntries(merged)
}
