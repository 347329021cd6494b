/** In milliseconds; one that takes longer may hang, and a new one may not. */
const JOINABLE_FOR = 3000

/**
 * Reads once for everybody who asks for the same while the read is under way, such
 * as the start and a reload that comes early.
 */
export function sharedReads<Answer>() {
  const underWay = new Map<string, Promise<Answer>>()

  return (key: string, read: () => Promise<Answer>): Promise<Answer> => {
    const running = underWay.get(key)
    if (running) return running
    const forget = () => {
      if (underWay.get(key) === reading) underWay.delete(key)
    }
    const late = setTimeout(forget, JOINABLE_FOR)
    const reading = read().finally(() => {
      clearTimeout(late)
      forget()
    })
    underWay.set(key, reading)
    return reading
  }
}
