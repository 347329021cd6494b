import type {UnderWay} from './createLedger'

type Book<Sent> = {
  list(): Promise<UnderWay<Sent>[]>
  alone<Result>(
    entry: {id: string},
    work: () => Promise<Result>,
  ): Promise<Result>
}

/**
 * Works on each of the player's open ones as it stands when its turn comes: the request or
 * the window that held it until then may have changed or closed it.
 */
export async function eachOpen<Sent, Result>(
  book: Book<Sent>,
  work: (entry: UnderWay<Sent>) => Promise<Result>,
): Promise<Result[]> {
  const turns = (await book.list()).map(({id}) =>
    book.alone({id}, async () => {
      const entry = (await book.list()).find(other => other.id === id)
      return entry ? [await work(entry)] : []
    }),
  )
  return (await Promise.all(turns)).flat()
}
