import {start} from '@platform/async/start'
import {makeListeners} from '@platform/listeners/makeListeners'
import {isDrawn} from './appearances'
import {constants} from './constants'
import {emit, events} from './events'
import {mergeOptions} from './options'
import {
  forgetFailure,
  isLoaded,
  loadComponent,
  registerComponent,
  staticOptions,
} from './registry'
import * as trees from './tree'
import type {ComponentLayout, Layout, Options} from './types'
import type {Page} from './view/page'

/** A slow screen opens with its waiting view after this many milliseconds. */
const PATIENCE = 400

let tree = trees.EMPTY_TREE
const watchers = makeListeners()

export const display = {current: () => tree, watch: watchers.add}

function settle(next: trees.Tree): void {
  if (next === tree) return
  const before = tree
  tree = next
  // Told before anything is drawn: a closing screen still hears of its own end, and a
  // listener that navigates finds the new state.
  for (const modal of [...before.modals].reverse()) {
    if (next.modals.some(({key}) => key === modal.key)) continue
    emit('modalDismissed', {
      componentId: modal.id,
      instances: trees.screensIn(modal).map(({key}) => key),
    })
  }
  for (const tabs of trees.layers(next)) {
    const old = trees.layers(before).find(({key}) => key === tabs.key)
    if (tabs.kind !== 'tabs' || old?.kind !== 'tabs') continue
    if (tabs.selected === old.selected) continue
    emit('bottomTabSelected', {
      selectedTabIndex: tabs.selected,
      unselectedTabIndex: old.selected,
    })
  }
  watchers.tell()
}

/** What has to be fetched before the screens can be drawn, if anything. */
function loadingOf(screens: readonly trees.ScreenNode[]): Promise<unknown>[] {
  return screens.flatMap(({name}) => {
    // It was another one's, who may be long gone.
    forgetFailure(name)
    try {
      const found = loadComponent(name)
      return found instanceof Promise ? [found] : []
    } catch {
      // The screen's own error view tells.
      return []
    }
  })
}

async function untilLoaded(loading: Promise<unknown>[]): Promise<void> {
  let isLate = false
  const all = Promise.allSettled(loading).then(() => {
    // Bars that stand outside the screen follow its options, known only now.
    if (isLate) settle({...tree})
  })
  await Promise.race([
    all,
    new Promise(resolve => setTimeout(resolve, PATIENCE)),
  ])
  isLate = true
}

let line: Promise<unknown> | undefined

/**
 * Acts happen in the order in which they are asked for, at once unless a screen's code
 * must be fetched first. An id that is not on display changes nothing and is no failure.
 */
async function act(
  change: (tree: trees.Tree) => trees.Tree,
  shown: readonly (trees.ScreenNode | undefined)[] = [],
): Promise<void> {
  const loading = loadingOf(shown.filter(screen => screen !== undefined))
  if (!line && !loading.length) {
    settle(change(tree))
    return
  }
  const before = line
  const turn = (async () => {
    const loaded = loading.length ? untilLoaded(loading) : undefined
    await before
    await loaded
    settle(change(tree))
  })()
  // Whoever comes next waits for this act, not for its success.
  const place = turn.catch(() => {})
  line = place
  try {
    await turn
  } finally {
    if (line === place) line = undefined
  }
}

/** Overlays whose code is on its way. */
let awaited: readonly trees.ScreenNode[] = []

/** False for one that was dismissed before it came. */
function drop(overlay: trees.ScreenNode): boolean {
  const isAwaited = awaited.includes(overlay)
  awaited = awaited.filter(other => other !== overlay)
  return isAwaited
}

export const Navigation = {
  /**
   * `load` gives the component itself, or a promise of it; `wrap` what is drawn around
   * it. Both run when a screen of that name is first shown.
   */
  registerComponent,

  setRoot(layout: Layout): Promise<void> {
    const root = trees.layoutNode(layout)
    return act(now => trees.setRoot(now, root), [trees.screenInSight(root)])
  },

  /** Onto the stack that is, or holds, the given component. */
  push(id: string, component: ComponentLayout): Promise<void> {
    const screen = trees.screenNode(component)
    return act(now => trees.push(now, id, screen), [screen])
  },

  /** Takes that one screen away, wherever it lies in its stack. */
  pop: (id: string) => act(now => trees.pop(now, id)),

  popToRoot: (id: string) => act(now => trees.popToRoot(now, id)),

  setStackRoot(
    id: string,
    components: readonly ComponentLayout[],
  ): Promise<void> {
    const screens = components.map(trees.screenNode)
    return act(now => trees.setStackRoot(now, id, screens), [screens.at(-1)])
  },

  showModal(layout: Layout): Promise<void> {
    const modal = trees.layoutNode(layout)
    return act(now => trees.showModal(now, modal), [trees.screenInSight(modal)])
  },

  /** By the modal's own id or that of anything inside it. */
  dismissModal: (id: string) => act(now => trees.dismissModal(now, id)),

  dismissAllModals: () => act(trees.dismissAllModals),

  /** Back to the modal that holds the component, or to the root. */
  dismissModalsOver: (id: string) =>
    act(now => trees.dismissModalsOver(now, id)),

  /** Comes with its code, never before: an overlay that can't be seen would take touches. */
  async showOverlay(component: ComponentLayout): Promise<void> {
    const overlay = trees.screenNode(component)
    const coming = [
      ...awaited,
      ...tree.overlays.filter(({key}) => !isDrawn(key)),
    ]
    // The second tap of a double tap asks for the very same.
    if (coming.some(other => trees.showSame(other, overlay))) return
    if (loadingOf([overlay]).length) {
      awaited = [...awaited, overlay]
      try {
        await loadComponent(overlay.name)
      } catch (error) {
        drop(overlay)
        throw error
      }
      if (!drop(overlay)) return
    }
    await act(now => trees.showOverlay(now, overlay))
  },

  dismissOverlay(id: string): Promise<void> {
    const late = awaited.findLast(overlay =>
      [overlay.id, overlay.key].includes(id),
    )
    if (late) drop(late)
    return act(now => (late ? now : trees.dismissOverlay(now, id)))
  },

  dismissAllOverlays(): Promise<void> {
    awaited = awaited.filter(trees.staysAlone)
    return act(trees.dismissAllOverlays)
  },

  /** Resolves once no pop-up waits for the player's answer. */
  answered: () =>
    new Promise<void>(resolve => {
      const look = () => {
        if (trees.questionIn(tree)) return
        stopWatching()
        resolve()
      }
      const stopWatching = display.watch(look)
      look()
    }),

  mergeOptions: (id: string, options: Options) =>
    act(now => trees.merge(now, id, options)),

  setDefaultOptions: (defaults: Options) => act(now => ({...now, defaults})),

  constants,

  events: () => events,

  isOpen: (id: string) => trees.trailTo(tree, id) !== undefined,

  /** Which of the tabs is selected, and the pages over its first screen. */
  openIn(
    tabsId: string,
  ): {tab: number; pages: readonly ComponentLayout[]} | undefined {
    const tabs = trees.trailTo(tree, tabsId)?.at(-1)
    if (tabs?.kind !== 'tabs') return undefined
    const [, ...pages] = tabs.children[tabs.selected]?.children ?? []
    return {tab: tabs.selected, pages: pages as ComponentLayout[]}
  },
}

/** What holds for a node: defaults, then what lies around it, then its own. */
export function optionsOf(
  {defaults}: trees.Tree,
  trail: readonly trees.Node[],
) {
  const last = trail.at(-1)
  return mergeOptions(
    defaults,
    ...trail.slice(0, -1).map(node => node.options),
    last?.kind === 'screen'
      ? staticOptions(last.name, {componentId: last.id, ...last.passProps})
      : undefined,
    last?.options,
  )
}

const PRESENTATIONS = {
  default: 'modal',
  fullScreen: 'fullScreenModal',
  overCurrentContext: 'transparentModal',
} as const

export function presentationOf(
  tree: trees.Tree,
  layer: trees.LayoutNode,
): Page['presentation'] {
  if (layer === tree.root) return 'push'
  // A section of its own is left by its own way back, not by a swipe at its card.
  if (layer.kind === 'tabs') return 'fullScreenModal'
  const {modalPresentationStyle} = optionsOf(tree, trees.trailInSight(layer))
  return PRESENTATIONS[modalPresentationStyle ?? 'default']
}

/** Whether nothing of the root can be seen, not even behind a card. */
export const isRootCovered = (): boolean =>
  tree.modals.some(modal => presentationOf(tree, modal) === 'fullScreenModal')

/** How far the bars of the screen in sight reach down, from the status bar on. */
export function barsInSight(): number {
  const {topBarHeight} = constants()
  const layer = trees.layers(tree).at(-1)
  const options = layer && optionsOf(tree, trees.trailInSight(layer))
  // A screen without any bar that is known has its own buttons there.
  if (!options?.ownBar) return topBarHeight
  const hasTopBar = options.topBar?.visible !== false
  return options.ownBar.height + (hasTopBar ? topBarHeight : 0)
}

export function selectTab(tabs: trees.TabsNode, index: number): Promise<void> {
  const stack = tabs.children[index]
  return act(
    now =>
      // A second press on the selected tab leads back to its first screen.
      tabs.selected === index && stack
        ? trees.popToRoot(now, stack.key)
        : trees.selectTab(now, tabs.key, index),
    [stack?.children.at(-1)],
  )
}

/** Leaves a screen for good: a failed one has nothing to ask. */
export function leave(key: string): Promise<void> {
  return act(now => {
    const popped = trees.pop(now, key)
    return popped === now ? trees.dismissModal(now, key) : popped
  })
}

export function pressButton({id, key}: trees.ScreenNode, buttonId: string) {
  emit('buttonPressed', {buttonId, componentId: id, instance: key})
}

/** The top bar's back button. */
export function pressBack(screen: trees.ScreenNode, options: Options): void {
  const button = options.topBar?.backButton
  if (button?.id) pressButton(screen, button.id)
  if (button?.popStackOnPress !== false) start(Navigation.pop(screen.key))
}

export const setWayBack = (way: trees.WayBack) =>
  settle(trees.setWayBack(tree, way))

export const dropWayBack = (id: string) => settle(trees.dropWayBack(tree, id))

/**
 * The phone's back key, the browser's back button or Escape. What it may do is the screen's
 * choice; an open pop-up wants an answer first. False when there is nothing to leave.
 */
export function goBack(): boolean {
  const wayBack = trees.wayBackIn(tree)
  if (wayBack) start(wayBack.goBack)
  if (wayBack || trees.questionIn(tree)) return true

  const layer = trees.layers(tree).at(-1)
  if (!layer || !trees.stepsBack(tree)) return false
  const trail = trees.trailInSight(layer)
  const screen = trees.screenInSight(layer)
  const stack = trail.findLast(node => node.kind === 'stack')
  const options = optionsOf(tree, trail)
  const key = options.hardwareBackButton

  // While its code stalls, there is nothing that could ask the player.
  if (screen && !isLoaded(screen.name)) start(leave(screen.key))
  else if (screen && stack && stack.children.length > 1) {
    if (key?.popStackOnPress !== false) pressBack(screen, options)
  } else if (key?.dismissModalOnPress === false) {
    emit('modalDismissalAttempted', {componentId: layer.id})
  } else if (layer !== tree.root) {
    start(Navigation.dismissModal(layer.key))
  }
  return true
}
