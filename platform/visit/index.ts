/** Only a browser's page is reloaded; a phone's app starts anew whenever it starts. */

/** Reads what to keep as the page goes. Gives back what ends it. */
export function keep(_name: string, _read: () => unknown): () => void {
  return () => {}
}

/** What was kept before a reload, until it is kept anew. */
export function recall(_name: string): unknown {
  return undefined
}
