import {isBrowser} from '@platform/device/os'

/** In pixels; less is a press by a hand that shook. */
const CLAIM_AFTER = 6
/** A page turns once so much of it has gone. */
const TURNS_AT = 0.15
const GLIDE_MS = 500

function findAround(
  target: EventTarget | null,
  fits: (element: HTMLElement) => boolean,
): HTMLElement | undefined {
  let element = target instanceof Element ? (target as HTMLElement) : null
  while (element && !fits(element)) element = element.parentElement
  return element ?? undefined
}

const scrolls = (overflow: string) => /auto|scroll/.test(overflow)

const isRow = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth &&
  scrolls(getComputedStyle(element).overflowX)

/** The row goes on to a whole page, as after a swipe. */
function glide(row: HTMLElement, from: number): void {
  const {clientWidth: page, scrollLeft} = row
  const gone = (scrollLeft - from) / page
  const turned =
    Math.sign(gone) * Math.ceil(Math.max(0, Math.abs(gone) - TURNS_AT))
  const left = (Math.round(from / page) + turned) * page
  // Its `scrollTo` is React Native's.
  row.scroll({left, behavior: 'smooth'})
}

function swallow(event: Event): void {
  event.preventDefault()
  event.stopPropagation()
}

/** A mouse drags what a finger swipes: without it, it would never see a row's end. */
function drag({target, clientX, pointerType, button}: PointerEvent): void {
  const isField = findAround(target, element =>
    element.matches('input, textarea'),
  )
  const row = findAround(target, isRow)
  if (pointerType !== 'mouse' || button !== 0 || isField || !row) return
  const from = row.scrollLeft
  const isPaged = getComputedStyle(row).scrollSnapType !== 'none'
  let isDragged = false

  const move = (event: PointerEvent) => {
    const way = clientX - event.clientX
    isDragged ||= Math.abs(way) >= CLAIM_AFTER
    if (!isDragged) return
    row.style.scrollSnapType = 'none'
    row.scrollLeft = from + way
  }
  const end = () => {
    window.removeEventListener('pointermove', move)
    window.removeEventListener('pointerup', end)
    window.removeEventListener('pointercancel', end)
    if (!isDragged) return
    // The browser takes the end of it for a press.
    window.addEventListener('click', swallow, true)
    setTimeout(() => window.removeEventListener('click', swallow, true))
    if (isPaged) glide(row, from)
    setTimeout(() => {
      row.style.scrollSnapType = ''
    }, GLIDE_MS)
  }
  window.addEventListener('pointermove', move)
  window.addEventListener('pointerup', end)
  window.addEventListener('pointercancel', end)
}

/** Beside the column, the wheel turns what lies in its middle. */
function scrollFromBeside({target, deltaY}: WheelEvent): void {
  if (target !== document.documentElement) return
  const {left, top, width, height} = document.body.getBoundingClientRect()
  const middle = document.elementFromPoint(left + width / 2, top + height / 2)
  const list = findAround(
    middle,
    element =>
      element.scrollHeight > element.clientHeight &&
      scrolls(getComputedStyle(element).overflowY),
  )
  list?.scrollBy({top: deltaY})
}

if (isBrowser && typeof document !== 'undefined') {
  document.addEventListener('pointerdown', drag, true)
  document.addEventListener('wheel', scrollFromBeside, {passive: true})
  // Pictures would be carried off instead.
  document.addEventListener('dragstart', event => {
    if (findAround(event.target, isRow)) event.preventDefault()
  })
}
