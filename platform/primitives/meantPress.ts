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

/** The second tap of a double tap, on what has only just come to lie there. */
const isBlind = ({detail}: MouseEvent, {at, under}: Press) =>
  detail > 1 && !!last && at - last.at < UNSEEN && under !== last.under

/** Nor does it take the focus from the field that the first tap has opened. */
function keepFocus(event: MouseEvent): void {
  if (press && isBlind(event, press)) event.preventDefault()
}

/**
 * A press counts for what lay under the finger as it came down. The list may have scrolled or
 * the page slid in before it goes up, and the browser would press something else or nothing.
 * A blind one presses nothing.
 */
function end(event: MouseEvent): void {
  const begun = press
  press = undefined
  // From the keyboard, a screen reader or the app itself.
  if (!begun || event.detail === 0) return
  const {x, y, under} = begun
  const wasBlind = isBlind(event, begun)
  const hasMoved =
    under !== pressableOf(event) &&
    under?.isConnected !== false &&
    Math.hypot(x - event.clientX, y - event.clientY) < SHAKE
  if (!wasBlind) last = begun
  if (!wasBlind && !hasMoved) return
  event.preventDefault()
  event.stopPropagation()
  if (!wasBlind && under instanceof HTMLElement) under.click()
}

if (isBrowser && typeof document !== 'undefined') {
  document.addEventListener('pointerdown', begin, true)
  document.addEventListener('mousedown', keepFocus, true)
  document.addEventListener('click', end, true)
}
