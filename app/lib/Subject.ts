// biome-ignore lint/suspicious/noExplicitAny: each topic has its own message
type Subscriber = (...message: any[]) => void

const subscribers = new Map<string, Set<Subscriber>>()

/** News between screens that don't know each other, by topic. */
export const Subject = Object.freeze({
  subscribe(topic: string, fn: Subscriber): void {
    const known = subscribers.get(topic) ?? new Set()
    subscribers.set(topic, known.add(fn))
  },

  unsubscribe(topic: string, fn: Subscriber): void {
    subscribers.get(topic)?.delete(fn)
  },

  /** A subscriber that fails stops the rest, and the publisher hears of it. */
  next(topic: string, ...message: unknown[]): void {
    for (const fn of [...(subscribers.get(topic) ?? [])]) fn(...message)
  },
})
