import {makeListeners} from '@platform/listeners/makeListeners'
import {
  type Formatters,
  fillTemplate,
  type TextOptions,
} from '@platform/texts/template'
import {findText, type TextTree} from '@platform/texts/tree'
import {useSyncExternalStore} from 'react'

type Language = 'en'
type Resources = Record<Language, {translation: TextTree}>

const formatters: Formatters = {
  uppercase: value =>
    value === undefined || value === null ? value : String(value).toUpperCase(),
}

// The game's own: the host's texts are set up apart, with other formatters.
let tree: TextTree = {}
const readers = makeListeners()

export function initI18n({
  lang,
  resources,
  initComplete,
}: {
  lang: Language
  resources: Resources
  initComplete?: () => void
}): void {
  tree = resources[lang].translation
  readers.tell()
  initComplete?.()
}

export type Translate = (key: string, options?: TextOptions) => string

function lookUp(key: string, options: TextOptions = {}): string {
  const text = findText(tree, key)
  if (typeof text !== 'string') return key
  return fillTemplate(text, options, formatters, lookUp)
}

const currentTree = () => tree

/** The game's text of a key, or the key itself. Other texts draw the caller anew. */
export function useTexts(): Translate {
  useSyncExternalStore(readers.add, currentTree, currentTree)
  return lookUp
}
