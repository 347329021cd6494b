import {openModalV2} from '@dfs/navigation/modals'
import {keep, recall} from '@platform/visit'

export const SCREEN = 'eliminationGame'
declare module '@platform/navigation/types' {
  interface Screens {
    [SCREEN]: {contestId: string}
  }
}

const KEPT = 'live game'

export const openGame = (contestId: string) =>
  openModalV2({screen: SCREEN, props: {contestId}})

/** A reload leads back into the game that is open. */
export const keepGame = (contestId: string) => keep(KEPT, () => contestId)

export function returnToGame(): void {
  const contestId = recall(KEPT)
  if (contestId) openGame(String(contestId))
}
