import {isBrowser} from '@platform/device/os'

const PRESSABLE = '[role], [tabindex], a, button, input, select, textarea'
/** In milliseconds: nobody can have seen yet what the press before has brought. */
const UNSEEN = 250
/** In pixels; a finger that goes further is no press. */
const SHAKE = 24

type Press = {x: number; y: number; at: number; under: Element | null}

/** The one under way, as the finger came down, and the last one that counted. */
let press: Press | undefined
let last: Press | undefined

const pressableOf = ({target}: Event) =>
  target instanceof Element ? target.closest(PRESSABLE) : null

function begin(event: PointerEvent): void {
  const {clientX: x, clientY: y, timeStamp: at} = event
  press = {x, y, at, under: pressableOf(event)}
}

/**
 * A press counts for what lay under the finger as it came down. The list may have scrolled or
 * the page slid in before it goes up, and the browser would press something else or nothing.
 * The second tap of a double tap presses nothing that has only just come to lie there.
 */
function end(event: MouseEvent): void {
  const begun = press
  press = undefined
  // From the keyboard, a screen reader or the app itself.
  if (!begun || event.detail === 0) return
  const {x, y, at, under} = begun
  const isBlind =
    event.detail > 1 && !!last && at - last.at < UNSEEN && under !== last.under
  const hasMoved =
    under !== pressableOf(event) &&
    under?.isConnected !== false &&
    Math.hypot(x - event.clientX, y - event.clientY) < SHAKE
  if (!isBlind) last = begun
  if (!isBlind && !hasMoved) return
  event.preventDefault()
  event.stopPropagation()
  if (!isBlind && under instanceof HTMLElement) under.click()
}

if (isBrowser && typeof document !== 'undefined') {
  document.addEventListener('pointerdown', begin, true)
  document.addEventListener('click', end, true)
}
