export const ArrayUtil = {
  /** The distinct values of one member, in their first order. */
  fastUniqMap: <Item, Key extends keyof Item>(
    list: readonly Item[],
    key: Key,
  ): Item[Key][] => [...new Set(list.map(item => item[key]))],

  isLengthEqual: (a: unknown, b: unknown): boolean =>
    Array.isArray(a) && Array.isArray(b) && a.length === b.length,
}
