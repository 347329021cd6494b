import {isBrowser} from '@platform/device/os'
import {isPlainKey} from './isPlainKey'

/** The keys that people expect to press it, by its role. */
const KEYS: Record<string, string | undefined> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
  option: ' ',
  combobox: ' ',
}

function pressByKey(event: KeyboardEvent): void {
  const {target, key, repeat} = event
  if (!(target instanceof HTMLElement) || repeat) return
  // The browser sees to its own elements, and React Native to buttons.
  if (target.matches('a[href], input')) return
  if (KEYS[target.getAttribute('role') ?? ''] !== key) return
  event.preventDefault()
  target.click()
}

/** Arrows lead along a row of tabs or radios; what has the focus is chosen by its own key. */
const ARROWS: Record<string, number | undefined> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
}

function moveByArrow(event: KeyboardEvent): void {
  const {target, key} = event
  const step = isPlainKey(event) && ARROWS[key]
  if (!step || !(target instanceof HTMLElement)) return
  const role = target.getAttribute('role')
  const row = target.closest('[role="tablist"], [role="radiogroup"]')
  const choices = row?.querySelectorAll<HTMLElement>(
    `[role="${role}"][tabindex="0"]`,
  )
  const all = [...(choices ?? [])]
  const next = all.at((all.indexOf(target) + step) % all.length)
  if (!next) return
  event.preventDefault()
  next.focus()
}

// Before the elements themselves, which let no key through.
if (isBrowser && typeof document !== 'undefined') {
  document.addEventListener('keydown', pressByKey, true)
  document.addEventListener('keydown', moveByArrow, true)
}
