import {isBrowser} from '@platform/device/os'

const PRESSABLE = '[role], [tabindex], a, button, input, select, textarea'

let pressed: Element | null = null

/**
 * A browser changes screens at once, so the second tap of a double tap would
 * press whatever has come to lie under the finger.
 */
function keepFromOthers(event: MouseEvent): void {
  const {target, detail} = event
  const under = target instanceof Element ? target.closest(PRESSABLE) : null
  if (detail > 1 && under !== pressed) {
    event.preventDefault()
    event.stopPropagation()
    return
  }
  pressed = under
}

if (isBrowser && typeof document !== 'undefined') {
  document.addEventListener('click', keepFromOthers, true)
}
