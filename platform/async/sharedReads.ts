/**
 * Reads once for everybody who asks for the same while the read is under way, such
 * as the start and a reload that comes early.
 */
export function sharedReads<Answer>() {
  const underWay = new Map<string, Promise<Answer>>()

  return (key: string, read: () => Promise<Answer>): Promise<Answer> => {
    const running = underWay.get(key)
    if (running) return running
    const reading = read().finally(() => underWay.delete(key))
    underWay.set(key, reading)
    return reading
  }
}
