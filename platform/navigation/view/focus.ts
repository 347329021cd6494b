/** The keyboard and a screen reader go on inside the element, unless they are there already. */
export function focusInside(element: HTMLElement): void {
  if (element.contains(document.activeElement)) return
  // By itself it can't be pressed, so no ring is drawn around it.
  element.tabIndex = -1
  element.style.outline = 'none'
  element.focus({preventScroll: true})
}
