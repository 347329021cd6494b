import isEqualWith from 'lodash/isEqualWith'
import {mergeOptions} from './options'
import type {ComponentLayout, Layout, Options} from './types'

/**
 * Everything on display, as plain data. Ids are the callers' and may stand twice, so
 * each node also has a key of its own. Every act takes either: an id means the topmost
 * of its bearers, a key exactly one.
 */
type Common = {key: string; id: string; options: Options}
export type ScreenNode = Common & {
  kind: 'screen'
  name: string
  passProps: object
}
export type StackNode = Common & {
  kind: 'stack'
  children: readonly ScreenNode[]
  /** Made around a screen that was shown by itself, so that it can push and close. */
  isImplied: boolean
}
export type TabsNode = Common & {
  kind: 'tabs'
  children: readonly StackNode[]
  selected: number
}
export type LayoutNode = StackNode | TabsNode
export type Node = ScreenNode | LayoutNode

/** Something open inside a screen or an overlay, which is left before that. */
export type WayBack = {
  id: string
  /** The key of what it stands in. */
  screen: string
  /** How often it can be gone. */
  steps: number
  goBack: () => unknown
}

export type Tree = {
  root?: LayoutNode
  modals: readonly LayoutNode[]
  overlays: readonly ScreenNode[]
  /** From the oldest to the newest. */
  waysBack: readonly WayBack[]
  defaults: Options
}

export const EMPTY_TREE: Tree = {
  modals: [],
  overlays: [],
  waysBack: [],
  defaults: {},
}

let made = 0

function newNode(id: string | undefined, options: Options | undefined): Common {
  made += 1
  const key = `@node/${made}`
  return {key, id: id ?? key, options: options ?? {}}
}

/** What its caller calls it; a node without a name has its key for an id. */
const nameOf = ({id, key}: Common) => (id === key ? undefined : id)

export function screenNode(layout: ComponentLayout): ScreenNode {
  return {
    ...newNode(layout.id, layout.options),
    kind: 'screen',
    name: layout.name,
    passProps: layout.passProps ?? {},
  }
}

export function layoutNode(layout: Layout): LayoutNode {
  if ('bottomTabs' in layout) {
    const {id, options, children} = layout.bottomTabs
    return {
      ...newNode(id, options),
      kind: 'tabs',
      selected: 0,
      children: children.map(child => layoutNode(child) as StackNode),
    }
  }
  if ('stack' in layout) {
    const {id, options, children} = layout.stack
    return {
      ...newNode(id, options),
      kind: 'stack',
      isImplied: false,
      children: children.map(screenNode),
    }
  }
  const screen = screenNode(layout)
  return {
    ...newNode(screen.id, undefined),
    kind: 'stack',
    isImplied: true,
    children: [screen],
  }
}

/** From a layer's outermost node down to one inside it. */
export type Trail = readonly [LayoutNode, ...Node[]]

function trailIn(
  node: Node,
  fits: (node: Node) => boolean,
): Node[] | undefined {
  for (const child of inSightOrder(node)) {
    const below = trailIn(child, fits)
    if (below) return [node, ...below]
  }
  return fits(node) ? [node] : undefined
}

function inSightOrder(node: Node): readonly Node[] {
  if (node.kind === 'screen') return []
  if (node.kind === 'stack') return [...node.children].reverse()
  const shown = node.children[node.selected]
  return shown
    ? [shown, ...node.children.filter(child => child !== shown)]
    : node.children
}

/** The root first, then the modals from the oldest to the topmost. */
export function layers(tree: Tree): readonly LayoutNode[] {
  return tree.root ? [tree.root, ...tree.modals] : tree.modals
}

function findTrail(tree: Tree, fits: (node: Node) => boolean) {
  for (const layer of [...layers(tree)].reverse()) {
    const trail = trailIn(layer, fits)
    if (trail) return trail as unknown as Trail
  }
}

const bears = (id: string | undefined) => (node: Node) =>
  node.id === id || node.key === id

export const trailTo = (tree: Tree, id: string) => findTrail(tree, bears(id))

/** Down to the screen that a layer shows. */
export function trailInSight(layer: LayoutNode): Trail {
  const trail: Node[] = [layer]
  for (let node: Node | undefined = layer; node; ) {
    node = inSightOrder(node)[0]
    if (node) trail.push(node)
  }
  return trail as unknown as Trail
}

export function screenInSight(layer: LayoutNode): ScreenNode | undefined {
  const last = trailInSight(layer).at(-1)
  return last?.kind === 'screen' ? last : undefined
}

export function screensIn(node: Node): readonly ScreenNode[] {
  if (node.kind === 'screen') return [node]
  return node.children.flatMap(screensIn)
}

/** The screens that a player sees; pop-ups and banners hide nothing. */
export function screensInSight(tree: Tree): readonly ScreenNode[] {
  const top = layers(tree).at(-1)
  const screen = top && screenInSight(top)
  return screen ? [screen, ...tree.overlays] : tree.overlays
}

function swap<N extends Node>(node: N, key: string, next: Node): N {
  if (node.key === key) return next as N
  if (node.kind === 'screen') return node
  const children = (node.children as readonly Node[]).map(child =>
    swap(child, key, next),
  )
  return children.every((child, index) => child === node.children[index])
    ? node
    : ({...node, children} as unknown as N)
}

function replace(tree: Tree, next: Node): Tree {
  return {
    ...tree,
    root: tree.root && swap(tree.root, next.key, next),
    modals: tree.modals.map(modal => swap(modal, next.key, next)),
    overlays: tree.overlays.map(overlay => swap(overlay, next.key, next)),
  }
}

/** The stack that an id means: itself, the one around it, or the selected tab's. */
function stackOf(tree: Tree, id: string): StackNode | undefined {
  const trail = trailTo(tree, id)
  const last = trail?.at(-1)
  if (last?.kind === 'tabs') return last.children[last.selected]
  return trail?.findLast(node => node.kind === 'stack')
}

export function setRoot(tree: Tree, root: LayoutNode): Tree {
  return {...tree, root, modals: []}
}

const sameValues = (one: object, other: object) =>
  isEqualWith(one, other, (a, b) =>
    typeof a === 'function' && typeof b === 'function' ? true : undefined,
  )

export const showSame = (one: ScreenNode, other: ScreenNode) =>
  one.name === other.name && sameValues(one.passProps, other.passProps)

export function push(tree: Tree, id: string, screen: ScreenNode): Tree {
  const stack = stackOf(tree, id)
  if (!stack) return tree
  const top = stack.children.at(-1)
  // The second tap of a double tap asks for the very screen that already came.
  return top && nameOf(top) === nameOf(screen) && showSame(top, screen)
    ? tree
    : replace(tree, {...stack, children: [...stack.children, screen]})
}

/** Takes one screen out of its stack; a stack's id means its topmost screen. */
export function pop(tree: Tree, id: string): Tree {
  const stack = stackOf(tree, id)
  if (!stack) return tree
  const last = trailTo(tree, id)?.at(-1)
  const screen = last?.kind === 'screen' ? last : stack.children.at(-1)
  if (stack.children.length > 1) {
    const children = stack.children.filter(child => child.key !== screen?.key)
    return replace(tree, {...stack, children})
  }
  return stack.isImplied ? dropModal(tree, stack.key) : tree
}

export function popToRoot(tree: Tree, id: string): Tree {
  const stack = stackOf(tree, id)
  if (!stack || stack.children.length < 2) return tree
  return replace(tree, {...stack, children: stack.children.slice(0, 1)})
}

export function setStackRoot(
  tree: Tree,
  id: string,
  screens: readonly ScreenNode[],
): Tree {
  const stack = stackOf(tree, id)
  if (!stack || !screens.length) return tree
  return replace(tree, {...stack, children: screens})
}

/**
 * Asked again for tabs that are open, or for the very screen on display, the new modal
 * takes the place of the old one. Otherwise a twin opens over it, as when one entry
 * leads to another player's.
 */
export function showModal(tree: Tree, modal: LayoutNode): Tree {
  const older = tree.modals.findLastIndex(({id}) => id === modal.id)
  const twin = tree.modals[older]
  const isOnShow =
    twin !== undefined &&
    older === tree.modals.length - 1 &&
    screenInSight(twin)?.id === screenInSight(modal)?.id
  const stays =
    twin?.kind === 'tabs' || isOnShow
      ? tree.modals.slice(0, older)
      : tree.modals
  return {...tree, modals: [...stays, modal]}
}

function dropModal(tree: Tree, key: string): Tree {
  const modals = tree.modals.filter(modal => modal.key !== key)
  return modals.length === tree.modals.length ? tree : {...tree, modals}
}

/** The modal that bears the id or holds a node that does. */
export function dismissModal(tree: Tree, id: string): Tree {
  const holder = [...tree.modals]
    .reverse()
    .find(modal => trailIn(modal, bears(id)))
  return holder ? dropModal(tree, holder.key) : tree
}

export function dismissAllModals(tree: Tree): Tree {
  return tree.modals.length ? {...tree, modals: []} : tree
}

/** What lies over the given component closes; everything, if it isn't in a modal. */
export function dismissModalsOver(tree: Tree, id: string): Tree {
  const holder = tree.modals.findLastIndex(modal => trailIn(modal, bears(id)))
  const modals = tree.modals.slice(0, holder + 1)
  return modals.length === tree.modals.length ? tree : {...tree, modals}
}

export function showOverlay(tree: Tree, overlay: ScreenNode): Tree {
  return {...tree, overlays: [...tree.overlays, overlay]}
}

export function dismissOverlay(tree: Tree, id: string): Tree {
  const gone = tree.overlays.findLast(bears(id))
  if (!gone) return tree
  return {...tree, overlays: tree.overlays.filter(overlay => overlay !== gone)}
}

/** Until it is dismissed by its own id. */
export const staysAlone = ({options}: ScreenNode) => !!options.overlay?.stays

export function dismissAllOverlays(tree: Tree): Tree {
  const overlays = tree.overlays.filter(staysAlone)
  return overlays.length === tree.overlays.length ? tree : {...tree, overlays}
}

export function selectTab(tree: Tree, key: string, index: number): Tree {
  const tabs = trailTo(tree, key)?.at(-1)
  if (tabs?.kind !== 'tabs' || !tabs.children[index]) return tree
  return tabs.selected === index
    ? tree
    : replace(tree, {...tabs, selected: index})
}

/** Lays options over a node's own; a current tab selects one of the tabs around it. */
export function merge(tree: Tree, id: string, options: Options): Tree {
  const overlay = tree.overlays.findLast(bears(id))
  const trail = trailTo(tree, id)
  const node = overlay ?? trail?.at(-1)
  if (!node) return tree

  const {currentTabIndex, currentTabId, ...bottomTabs} =
    options.bottomTabs ?? {}
  const kept: Options = options.bottomTabs ? {...options, bottomTabs} : options
  const merged = replace(tree, {
    ...node,
    options: mergeOptions(node.options, kept),
  })

  const tabs = trail?.findLast(above => above.kind === 'tabs')
  if (!tabs) return merged
  const index =
    currentTabIndex ??
    tabs.children.findIndex(child => trailIn(child, bears(currentTabId)))
  return selectTab(merged, tabs.key, index)
}

/** A pop-up that takes all touches wants its answer before anything else. */
export const questionIn = ({overlays}: Tree): ScreenNode | undefined =>
  overlays.findLast(({options}) => options.overlay?.interceptTouchOutside)

export function setWayBack(tree: Tree, way: WayBack): Tree {
  const isThere = tree.waysBack.some(({id}) => id === way.id)
  const waysBack = isThere
    ? tree.waysBack.map(other => (other.id === way.id ? way : other))
    : [...tree.waysBack, way]
  return {...tree, waysBack}
}

export const dropWayBack = (tree: Tree, gone: string): Tree => ({
  ...tree,
  waysBack: tree.waysBack.filter(({id}) => id !== gone),
})

/** What is open inside the screen or the question that a player sees. */
export function wayBackIn(tree: Tree): WayBack | undefined {
  const top = layers(tree).at(-1)
  const seen = questionIn(tree) ?? (top && screenInSight(top))
  return tree.waysBack.findLast(
    ({screen, steps}) => screen === seen?.key && steps > 0,
  )
}

/** How many times a player can go back before the root's first screen is left. */
export function stepsBack(tree: Tree): number {
  return layers(tree).reduce((steps, layer) => {
    const stack = trailInSight(layer).findLast(node => node.kind === 'stack')
    return steps + (stack ? stack.children.length - 1 : 0)
  }, tree.modals.length)
}

/** The same with what is open inside the screens; a question takes one step too. */
export function allStepsBack(tree: Tree): number {
  const screens = layers(tree).map(layer => screenInSight(layer)?.key)
  return tree.waysBack
    .filter(({screen}) => screens.includes(screen))
    .reduce(
      (all, {steps}) => all + steps,
      stepsBack(tree) + (questionIn(tree) ? 1 : 0),
    )
}
