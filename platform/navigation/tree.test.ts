/*
 * These tests run the pure acts of the navigation tree on small fixtures and compare the outcome.
 * Each fixture is built from an earlier one. The acts return a tree instead of changing the one
 * they get, so all cases can share the fixtures. The table draws each resulting tree as a short
 * text, while the later tests look at what such a text can't show: object identity, steps back,
 * overlays and merged options.
 */
import {mergeOptions} from './options'
import {
  dismissAllModals,
  dismissAllOverlays,
  dismissModal,
  dismissModalsOver,
  EMPTY_TREE,
  layers,
  layoutNode,
  merge,
  type Node,
  pop,
  popToRoot,
  push,
  screenNode,
  screensInSight,
  setRoot,
  setStackRoot,
  showModal,
  showOverlay,
  stepsBack,
  type Tree,
} from './tree'
import type {Layout} from './types'

const screen = (id: string, passProps?: object) =>
  screenNode({id, name: 'page', passProps})
/**
 * The stack and its screens get ids of their own, so a test can address either one.
 */
const stack = (id: string, ...children: string[]): Layout => ({
  stack: {id, children: children.map(child => ({id: child, name: 'page'}))},
})
/**
 * The first stack has no id and so is known by its generated key; tests reach it through "lobby"
 * or the index 0. The second can also be selected by its id "more".
 */
const tabs: Layout = {
  bottomTabs: {
    id: 'tabs',
    children: [
      {stack: {children: [{id: 'lobby', name: 'page'}]}},
      {stack: {id: 'more', children: [{id: 'menu', name: 'page'}]}},
    ],
  },
}

/** "golf / lobby*|menu" reads: the root, and over it tabs of which the first shows. */
function sketch(tree: Tree): string {
  const draw = (node: Node): string => {
    if (node.kind === 'screen') return node.id
    if (node.kind === 'stack') return node.children.map(draw).join('>')
    // The star follows the whole stack of the selected tab: with "a" pushed onto menu while that
    // tab shows, the text is "lobby|menu>a*".
    return node.children
      .map((child, index) => draw(child) + (index === node.selected ? '*' : ''))
      .join('|')
  }
  // Overlays are no layers and don't appear here, nor do keys and options. Two trees with one
  // sketch can therefore still hold different nodes.
  return layers(tree).map(draw).join(' / ')
}

const golf = setRoot(EMPTY_TREE, layoutNode(stack('root', 'golf')))
const fantasy = showModal(golf, layoutNode(tabs))
/**
 * The merge is addressed to a screen, yet the index selects a tab of the tabs around it, here the
 * second.
 */
const onMenu = merge(fantasy, 'lobby', {bottomTabs: {currentTabIndex: 1}})
const entry = showModal(fantasy, layoutNode(stack('modal-entry', 'entry')))
const standings = push(entry, 'entry', screen('standings'))
/**
 * The new modal has the id of the topmost one, but that shows "standings" and not "entry", so both
 * stay. The result is "golf / lobby*|menu / entry>standings / entry".
 */
const twins = showModal(standings, layoutNode(stack('modal-entry', 'entry')))

/**
 * Each row holds a name, the resulting tree and its expected sketch. Where an act should lead back
 * to an earlier state, or change nothing, the sketch of that fixture is what is expected.
 */
const cases: [string, Tree, string][] = [
  ['a push by the id of a screen', push(golf, 'golf', screen('a')), 'golf>a'],
  ['a push by the id of its stack', push(golf, 'root', screen('a')), 'golf>a'],
  [
    'a push onto tabs reaches the selected one',
    push(onMenu, 'tabs', screen('a')),
    'golf / lobby|menu>a*',
  ],
  [
    'a push onto a hidden tab',
    push(fantasy, 'menu', screen('a')),
    'golf / lobby*|menu>a',
  ],
  ['a push onto nothing', push(golf, 'lobby', screen('a')), 'golf'],
  [
    'the second tap of a double tap',
    push(
      push(golf, 'golf', screen('a', {id: 1, onDone: () => 1})),
      'golf',
      screen('a', {id: 1, onDone: () => 2}),
    ),
    'golf>a',
  ],
  [
    'the same screen with other values',
    push(push(golf, 'golf', screen('a', {id: 1})), 'a', screen('a', {id: 2})),
    'golf>a>a',
  ],
  [
    'a screen that is popped from under another',
    pop(push(push(golf, 'golf', screen('a')), 'a', screen('b')), 'a'),
    'golf>b',
  ],
  ['the first screen of a stack stays', pop(entry, 'entry'), sketch(entry)],
  ['of twins the topmost is popped', pop(twins, 'entry'), sketch(twins)],
  [
    'a screen shown by itself closes when it is popped',
    pop(showModal(golf, layoutNode({id: 'deposit', name: 'page'})), 'deposit'),
    'golf',
  ],
  [
    'back to a stack’s first screen',
    popToRoot(standings, 'standings'),
    sketch(entry),
  ],
  [
    'new screens for a stack',
    setStackRoot(fantasy, 'more', [screen('menu'), screen('withdraw')]),
    'golf / lobby*|menu>withdraw',
  ],
  [
    'a modal closed by a screen inside it',
    dismissModal(standings, 'entry'),
    sketch(fantasy),
  ],
  [
    'of twin modals the topmost closes',
    dismissModal(twins, 'modal-entry'),
    sketch(standings),
  ],
  ['an unknown modal', dismissModal(fantasy, 'golf'), sketch(fantasy)],
  ['all modals', dismissAllModals(twins), 'golf'],
  [
    'the modals over a screen',
    dismissModalsOver(twins, 'menu'),
    sketch(fantasy),
  ],
  [
    'a new root closes the modals',
    setRoot(twins, layoutNode(stack('', 'b'))),
    'b',
  ],
  [
    'a modal that is asked for again while it shows',
    showModal(entry, layoutNode(stack('modal-entry', 'entry'))),
    sketch(entry),
  ],
  [
    'tabs that are asked for again',
    showModal(entry, layoutNode(tabs)),
    sketch(fantasy),
  ],
  [
    'a tab by the id of what it holds',
    merge(fantasy, 'tabs', {bottomTabs: {currentTabId: 'more'}}),
    'golf / lobby|menu*',
  ],
  [
    'a tab that isn’t there',
    merge(fantasy, 'tabs', {bottomTabs: {currentTabIndex: 7}}),
    sketch(fantasy),
  ],
]

test.each(cases)('%s', (_, tree, expected) => {
  expect(sketch(tree)).toBe(expected)
})

// Identity is checked with toBe, since an equal copy would pass a comparison by sketch. Each tap
// makes a node with a new key and a new function; without ids, the name and the values decide, and
// two functions count as equal.
test('what changes nothing gives back the same tree', () => {
  // The second tap of a double tap; few callers give their screens an id.
  const tap = () => screenNode({name: 'page', passProps: {onDone: () => 1}})
  const opened = push(golf, 'golf', tap())
  expect(push(opened, 'golf', tap())).toBe(opened)

  expect(pop(golf, 'golf')).toBe(golf)
  expect(push(golf, 'nowhere', screen('a'))).toBe(golf)
  expect(merge(golf, 'nowhere', {topBar: {visible: false}})).toBe(golf)
})

// Each modal counts one step, and so does each page above the first in the stack that a layer
// shows. For the twins that is three modals and "standings" over "entry", which makes 4.
test.each([
  ['the root alone', golf, 0, 'golf'],
  [
    'a hidden tab’s pages don’t count',
    push(fantasy, 'menu', screen('a')),
    1,
    'lobby',
  ],
  ['pages under a modal do', twins, 4, 'entry'],
])('the way back: %s', (_, tree, steps, seen) => {
  expect(stepsBack(tree)).toBe(steps)
  expect(screensInSight(tree).map(({id}) => id)).toEqual([seen])
})

// The topmost layer's screen comes first and the overlays follow in the order they were opened.
test('overlays are seen beside the screen that they lie over', () => {
  const asked = showOverlay(entry, screen('popup'))
  expect(screensInSight(asked).map(({id}) => id)).toEqual(['entry', 'popup'])
})

test('an overlay that stays is left when all others go', () => {
  const offline = screenNode({
    id: 'offline',
    name: 'page',
    options: {overlay: {stays: true}},
  })
  // The lasting overlay lies below the other one, so the result depends on its option and not on
  // being the topmost.
  const both = showOverlay(showOverlay(entry, offline), screen('popup'))
  expect(dismissAllOverlays(both).overlays).toEqual([offline])
})

test('options are laid over one another', () => {
  // The literal types are kept, as a plain string would not fit the names and alignments that the
  // options allow.
  const logo = {name: 'page', passProps: {size: 1}} as const
  const defaults = {
    topBar: {visible: true, title: {component: logo, alignment: 'center'}},
  } as const
  // A key that is present but undefined must not wipe out the default under it.
  expect(mergeOptions(defaults, {topBar: {visible: undefined}})).toEqual(
    defaults,
  )
  // A text takes the logo's place, and another component brings its own values.
  expect(
    mergeOptions(defaults, {topBar: {title: {text: 'Entries'}}}).topBar?.title,
  ).toEqual({text: 'Entries', alignment: 'center'})
  // The logo's size must not reach the new component: values belong to the component they were
  // given with.
  expect(
    mergeOptions(defaults, {topBar: {title: {component: {name: 'host'}}}})
      .topBar?.title?.component,
  ).toEqual({name: 'host'})
})
