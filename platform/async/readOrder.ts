/**
 * Reads of the same record overlap whenever events come close together, and the answer
 * that was asked for first may come last: it must not undo what is newer. Begin each
 * read before its request leaves.
 */
export function makeReadOrder() {
  let begun = 0
  const landed = new Map<string, number>()

  return function beginRead() {
    begun += 1
    const own = begun
    const isOvertaken = (id: string) => (landed.get(id) ?? 0) > own
    return {
      isOvertaken,
      /** False for an answer that no longer counts. */
      land(id: string): boolean {
        if (isOvertaken(id)) return false
        landed.set(id, own)
        return true
      },
    }
  }
}
