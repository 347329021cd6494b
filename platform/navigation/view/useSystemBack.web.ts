import {useEffect} from 'react'
import {display, goBack} from '../navigator'
import {isAsking, stepsBack} from '../tree'

type Entry = {steps?: number} | null

const stepsNow = () => (history.state as Entry)?.steps ?? 0

/** An open question takes a step too: going back then leads nowhere, but not away. */
function stepsWanted(): number {
  const tree = display.current()
  return stepsBack(tree) + (isAsking(tree) ? 1 : 0)
}

/** Whether the next move in the history is one that we asked for. */
let isOurs = false

/** Gives the browser's history one entry for each step back that the app offers. */
function follow(): void {
  // A move takes a moment. A second one on top of it would lead out of the app; what
  // has changed meanwhile is followed when the first has ended.
  if (isOurs) return
  const wanted = stepsWanted()
  const now = stepsNow()
  if (now > wanted) {
    isOurs = true
    history.go(wanted - now)
  }
  for (let steps = now + 1; steps <= wanted; steps++) {
    // The rest of the entry belongs to the golf app's own navigation, which must
    // find itself where it was.
    history.pushState({...history.state, steps}, '')
  }
}

function onHistoryMove(event: PopStateEvent): void {
  const wanted = stepsWanted()
  const now = stepsNow()
  if (!isOurs && !wanted && !now) return
  // Our entries lie above those of the golf app; a move among them is not its own.
  event.stopImmediatePropagation()
  if (!isOurs && now < wanted) goBack()
  isOurs = false
  follow()
}

/** The browser's back button. */
export function useSystemBack(steps: number, isAsking: boolean): void {
  useEffect(() => {
    window.addEventListener('popstate', onHistoryMove)
    return () => window.removeEventListener('popstate', onHistoryMove)
  }, [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows each change
  useEffect(follow, [steps, isAsking])
}
