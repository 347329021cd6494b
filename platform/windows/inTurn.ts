const lines = new Map<string, Promise<unknown>>()

/** Work of one name runs one piece after the other, however each ends. */
export function inTurn<Result>(
  name: string,
  work: () => Promise<Result>,
): Promise<Result> {
  const turn = (lines.get(name) ?? Promise.resolve()).then(work)
  lines.set(
    name,
    turn.catch(() => {}),
  )
  return turn
}
