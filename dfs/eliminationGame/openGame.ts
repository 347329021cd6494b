import {Navigation} from '@platform/navigation'
import {keep, recall} from '@platform/visit'

export const SCREEN = 'eliminationGame'
declare module '@platform/navigation/types' {
  interface Screens {
    [SCREEN]: {contestId: string}
  }
}

const KEPT = 'live game'

export const openGame = (contestId: string) =>
  Navigation.showModal({
    id: SCREEN,
    name: SCREEN,
    passProps: {contestId},
    options: {
      topBar: {visible: false},
      // What golf asks the player waits until they are back there: the clock runs.
      modalPresentationStyle: 'fullScreen',
    },
  })

/** A reload leads back into the game that is open. */
export const keepGame = (contestId: string) => keep(KEPT, () => contestId)

export async function returnToGame(): Promise<void> {
  const contestId = recall(KEPT)
  if (contestId) await openGame(String(contestId))
}
