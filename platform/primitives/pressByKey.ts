import {isBrowser} from '@platform/device/os'

/** The keys that people expect to press it, by its role. */
const KEYS: Record<string, string | undefined> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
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

// Before the elements themselves, which let no key through.
if (isBrowser && typeof document !== 'undefined') {
  document.addEventListener('keydown', pressByKey, true)
}
