import {emit} from './events'
import type {ScreenNode} from './tree'
import type {Appearance} from './types'

/**
 * Tells which screens came into view and which went out of it. A screen counts only
 * once it is drawn and its own effects have run, so that it hears its first event.
 */
const drawn = new Set<string>()
let inSight: readonly ScreenNode[] = []
let told: readonly ScreenNode[] = []

const appearance = (screen: ScreenNode): Appearance => ({
  componentId: screen.id,
  instance: screen.key,
  componentName: screen.name,
  componentType: 'Component',
})

function tell(): void {
  const before = told
  told = inSight.filter(screen => drawn.has(screen.key))
  const isMissingIn = (list: readonly ScreenNode[]) => (screen: ScreenNode) =>
    !list.some(other => other.key === screen.key)
  const gone = before.filter(isMissingIn(told))
  const come = told.filter(isMissingIn(before))
  for (const screen of gone) emit('didDisappear', appearance(screen))
  for (const screen of come) emit('didAppear', appearance(screen))
}

/** Called after each drawing with what a player now sees. */
export function sawScreens(screens: readonly ScreenNode[]): void {
  inSight = screens
  tell()
}

export function screenDrawn(key: string): () => void {
  drawn.add(key)
  tell()
  return () => {
    drawn.delete(key)
  }
}

export const isDrawn = (key: string) => drawn.has(key)

export const isInSight = (key: string) =>
  told.some(screen => screen.key === key)
