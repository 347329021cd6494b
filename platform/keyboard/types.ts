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
  on(moment: KeyboardMoment, listener: (move: KeyboardMove) => void): () => void
}
