/** The keyboard and a screen reader go on inside the element, unless they are there already. */
export function focusInside(element: HTMLElement): void {
  if (element.contains(document.activeElement)) return
  element.tabIndex = -1
  element.focus({preventScroll: true})
}
