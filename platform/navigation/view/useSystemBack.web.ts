import {start} from '@platform/async/start'
import {useEffect} from 'react'
import {display, goBack} from '../navigator'
import {allStepsBack} from '../tree'

/**
 * Gives the browser's history one entry for each step back that the app offers, so that its
 * button and Escape do what a phone's back key does.
 */

type Entry = {steps?: number} | null

const stepsNow = () => (history.state as Entry)?.steps ?? 0
const stepsWanted = () => allStepsBack(display.current())

/** Some steps end only when their screen has been drawn anew. */
const SETTLING_MS = 100
const LONGEST_MOVE_MS = 500

/** Whether the history moves because we asked for it. */
let isMoving = false
/** The history's length after our last move. The pages of a frame make it longer. */
let length = 0

/** Resolves to whether the history has moved. */
async function travel(steps: number): Promise<boolean> {
  const before = stepsNow()
  if (typeof navigation === 'undefined') {
    if (steps > 0) return false
    const moved = new Promise(resolve => {
      window.addEventListener('popstate', resolve, {once: true})
      setTimeout(resolve, LONGEST_MOVE_MS)
    })
    const inFrame = Math.max(0, history.length - length)
    // The player may have gone back in the frame, so never further than the app's first entry.
    history.go(Math.max(steps - inFrame, -before))
    await moved
  } else {
    // By its key ours is found among those of a frame.
    const index = (navigation.currentEntry?.index ?? 0) + steps
    const target = navigation.entries()[index]
    if (!target?.sameDocument) return false
    const {committed, finished} = navigation.traverseTo(target.key)
    // Both fail when the page is just being left.
    await Promise.all([committed, finished]).catch(() => {})
  }
  length = history.length
  return stepsNow() !== before
}

async function follow(): Promise<void> {
  if (isMoving) return
  isMoving = true
  // What changes while the history moves is followed as well.
  for (;;) {
    const now = stepsNow()
    const missing = stepsWanted() - now
    if (!missing) break
    // Browsers skip entries that come without a press of the player, so old ones are used.
    if (await travel(missing > 0 ? 1 : missing)) continue
    if (missing < 0) break
    history.pushState({steps: now + 1}, '')
    length = history.length
  }
  isMoving = false
}

function onHistoryMove(): void {
  if (isMoving) return
  if (stepsNow() < stepsWanted()) goBack()
  setTimeout(() => start(follow), SETTLING_MS)
}

function onKeyDown(event: KeyboardEvent): void {
  const {key, target, isComposing, repeat} = event
  if (key !== 'Escape' || isComposing || repeat) return
  // As the first press of a phone's key only puts the keyboard away.
  if (
    target instanceof HTMLElement &&
    target.matches('input, textarea, select')
  )
    target.blur()
  else goBack()
}

/** React Native's own modals close at its end, which would be the next one by then. */
function onKeyUp(event: KeyboardEvent): void {
  if (event.key === 'Escape') event.stopPropagation()
}

export function useSystemBack(steps: number): void {
  useEffect(() => {
    length = history.length
    window.addEventListener('popstate', onHistoryMove)
    // Before the fields, which let no key through.
    window.addEventListener('keydown', onKeyDown, true)
    window.addEventListener('keyup', onKeyUp, true)
    return () => {
      window.removeEventListener('popstate', onHistoryMove)
      window.removeEventListener('keydown', onKeyDown, true)
      window.removeEventListener('keyup', onKeyUp, true)
    }
  }, [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows each change
  useEffect(() => start(follow), [steps])
}
