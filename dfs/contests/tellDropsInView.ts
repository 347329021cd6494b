import {ContestRenderTypes} from '@dfs/enums/contests'
import {store} from '@dfs/store'
import {picksOf} from '@dfs/store/selectors/picks'
import {type ContestView, setUnreadDrops} from '@dfs/store/slices/pickEm'
import {appState} from '@platform/appState'
import {tellDroppedPicks} from './tellDroppedPicks'

function mayTell({contestRenderType}: ContestView): boolean {
  if (appState.current() === 'background') return false
  const {viewingPickEmLobby: arePicksInView, viewingWheel: isWheelInView} =
    store.getState().ui
  return contestRenderType === ContestRenderTypes.multiLine
    ? !!arePicksInView
    : // The picks of a turning wheel are entered, and lost only for the next spin.
      !isWheelInView
}

/** Tells how many picks were taken back, once the player can read it: these, and any before. */
export function tellDropsInView(contest: ContestView, newest = 0): void {
  const {unreadDrops = 0} = picksOf(store.getState(), contest) ?? {}
  const drops = unreadDrops + newest
  if (!drops) return
  const isRead = mayTell(contest)
  store.dispatch(
    setUnreadDrops({...contest, unreadDrops: isRead ? undefined : drops}),
  )
  if (isRead) tellDroppedPicks('pickSelection.errors', drops)
}
