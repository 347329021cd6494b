import type {PopupButton} from '@dfs/setup/hostTypes'

/**
 * The button that going back presses: one that only closes, or the one that is set apart
 * among others. A popup that only leads on wants its answer.
 */
export function wayOut(
  buttons: readonly PopupButton[],
): PopupButton | undefined {
  const closing = buttons.find(({onPress}) => !onPress)
  if (closing || buttons.length < 2) return closing
  const apart = buttons.filter(({type}) => type !== 'primary')
  return apart.length === 1 ? apart[0] : undefined
}
