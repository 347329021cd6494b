/** No screen of the app moves for longer; React Native tells no end of its own. */
const TRANSITION_MS = 400

/** For work that would make a screen stutter while it comes in. */
export function afterTransition(run: () => void): () => void {
  const timer = setTimeout(run, TRANSITION_MS)
  return () => clearTimeout(timer)
}
