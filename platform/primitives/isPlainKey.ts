/** Held with another, a key is the browser's own: Alt and the left arrow go back. */
export const isPlainKey = ({altKey, ctrlKey, metaKey}: KeyboardEvent) =>
  !(altKey || ctrlKey || metaKey)
