import {makeListeners} from '@platform/listeners/makeListeners'
import {type Formatters, fillTemplate, type TextOptions} from './template'
import {findText, type KeysOf, mergeTrees, type TextTree} from './tree'

export type {Formatters, KeysOf, TextOptions, TextTree}

export type LayerName = 'fantasy' | 'golf'

type LayerState = {
  tree: TextTree | undefined
  formatters: Formatters
}

/**
 * The app's texts, in two layers. Each side of the app sees its own texts first
 * and the other side's where it has none, so that a key which both hold keeps
 * the wording of the side that asks.
 */
export type Layer = {
  /**
   * The text of a key, or of the first key in a list that has one; without any,
   * the (last) key itself, or nothing while the fantasy texts are to come. A `count` other
   * than 1 prefers the "_plural" text.
   */
  t(key: string | readonly string[], options?: TextOptions): string
  /** Whether this layer itself holds a text for the key; it may be empty. */
  exists(key: string): boolean
  /** The texts under a key as they are stored, with nothing filled in. */
  group(key: string): TextTree | undefined
  isLoaded(): boolean
}

/** The server also names plain texts in the place of keys. */
const isKey = (text: string) => /^\w+(\.\w+)+$/.test(text)

/** Texts may name each other; this deep, they can only be going in circles. */
const MAX_NESTING = 5

const states: Record<LayerName, LayerState> = {
  fantasy: {tree: undefined, formatters: {}},
  golf: {tree: undefined, formatters: {}},
}

const readers = makeListeners()
let version = 0

function layer(own: LayerState, other: LayerState): Layer {
  const both = [own, other]

  function lookUp(
    keys: readonly string[],
    options: TextOptions,
    depth: number,
  ): string {
    for (const state of both) {
      for (const key of keys) {
        const text = findCounted(state.tree, key, options.count)
        if (text === undefined) continue
        return fillTemplate(text, options, state.formatters, nested =>
          depth < MAX_NESTING ? lookUp([nested], options, depth + 1) : nested,
        )
      }
    }
    const last = keys.at(-1) ?? ''
    // Golf's first screens show some of the fantasy texts, which come later.
    const isToCome = own.tree && !states.fantasy.tree && isKey(last)
    return isToCome ? '' : last
  }

  return {
    t: (key, options = {}) =>
      lookUp(typeof key === 'string' ? [key] : key, options, 0),
    exists: key => typeof findText(own.tree, key) === 'string',
    group: key => {
      const found = findText(own.tree, key) ?? findText(other.tree, key)
      return typeof found === 'object' ? found : undefined
    },
    isLoaded: () => own.tree !== undefined,
  }
}

function findCounted(
  tree: TextTree | undefined,
  key: string,
  count: unknown,
): string | undefined {
  if (typeof count === 'number' && count !== 1) {
    const plural = findText(tree, `${key}_plural`)
    if (typeof plural === 'string') return plural
  }
  const text = findText(tree, key)
  return typeof text === 'string' ? text : undefined
}

export const texts = {
  fantasy: layer(states.fantasy, states.golf),
  golf: layer(states.golf, states.fantasy),

  /**
   * Puts a tree in place of the layer's texts, or merges it into them: "over"
   * lets the new texts win, "under" only fills the gaps. Gives what holds now.
   */
  load(
    name: LayerName,
    tree: TextTree,
    {merge}: {merge?: 'over' | 'under'} = {},
  ): TextTree {
    const state = states[name]
    if (!merge || !state.tree) state.tree = tree
    else if (merge === 'over') state.tree = mergeTrees(state.tree, tree)
    else state.tree = mergeTrees(tree, state.tree)
    version += 1
    readers.tell()
    return state.tree
  },

  /** For screens: what they read may be published while they are shown. */
  watch: readers.add,
  version: () => version,

  /** What a layer's texts may name after the comma in "{{value, formatter}}". */
  setFormatters(name: LayerName, formatters: Formatters): void {
    states[name].formatters = formatters
  },
}
