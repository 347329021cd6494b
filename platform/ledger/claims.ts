/** Whose a thing is that the server has booked. */
export type Claims = {
  /** Things that aren't this one's: they were there before, or belong to another. */
  others: readonly string[]
  /** What the server has made of it: two when the request reached it twice. */
  booked?: readonly string[]
}

/**
 * Which of the free things belong to one of several that were sent alike. In their order each
 * takes the oldest that fits it, unless it has one; what is left over came twice.
 */
export function shareOf<Sent extends {id: string; sent: Claims}, Thing>(
  {id}: {id: string},
  inOrder: readonly Sent[],
  /** The oldest first. */
  free: readonly Thing[],
  fits: (thing: Thing, sent: Sent) => boolean,
): Thing[] {
  const left = [...free]
  const share: Thing[] = []
  for (const one of inOrder.filter(({sent}) => !sent.booked)) {
    const index = left.findIndex(thing => fits(thing, one))
    const taken = index < 0 ? [] : left.splice(index, 1)
    if (one.id === id) share.push(...taken)
  }
  const twice = left.filter(
    thing => inOrder.find(one => fits(thing, one))?.id === id,
  )
  return [...share, ...twice]
}

/** Each thing belongs to one: whoever else looks for its like passes it over. */
export async function claim<Sent extends Claims>(
  book: {
    list(): Promise<{id: string; sent: Sent}[]>
    note(entry: {id: string}, progress: Partial<Claims>): Promise<boolean>
  },
  {id}: {id: string},
  booked: readonly string[],
): Promise<void> {
  await book.note({id}, {booked})
  for (const other of await book.list()) {
    const others = [...other.sent.others, ...booked]
    if (other.id !== id) await book.note(other, {others})
  }
}
