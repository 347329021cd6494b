/** Works on all items, only so many of them at a time; the results keep their order. */
export async function forEachAtMost<Item, Result>(
  limit: number,
  items: readonly Item[],
  work: (item: Item) => Promise<Result>,
): Promise<PromiseSettledResult<Result>[]> {
  const results: PromiseSettledResult<Result>[] = []
  const left = [...items.entries()]

  async function workThrough(): Promise<void> {
    for (let next = left.shift(); next; next = left.shift()) {
      const [index, item] = next
      const [result] = await Promise.allSettled([work(item)])
      results[index] = result
    }
  }
  await Promise.all(Array.from({length: limit}, workThrough))
  return results
}
