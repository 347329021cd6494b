/** Where the keyboard's upper edge stands in the window, and its height. */
export type KeyboardFrame = {screenY: number; height: number}

export type KeyboardMove = {
  /** Only iOS tells it. */
  from?: KeyboardFrame
  to: KeyboardFrame
}

/** Android tells only the two "did" moments. */
export type KeyboardMoment = 'willShow' | 'didShow' | 'willHide' | 'didHide'

export type Keyboard = {
  dismiss(): void
  /** For a press on a whole page: one on a field belongs to the field. */
  dismissBeside(press: {target: unknown}): void
  on(moment: KeyboardMoment, listener: (move: KeyboardMove) => void): () => void
}
