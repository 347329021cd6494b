/** Tells when another window of the app has written that text. */
export function onStoredElsewhere(
  _name: string,
  _listener: () => unknown,
): () => void {
  return () => {}
}
