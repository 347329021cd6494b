/** Adds rules to the web page that no style of an element can state. */
export function addPageStyles(rules: string): void {
  if (typeof document === 'undefined') return
  const sheet = document.createElement('style')
  sheet.textContent = rules
  document.head.append(sheet)
}

// Some screens make parts of themselves visible, which would win over a plain style.
addPageStyles(`
  [data-covered], [data-covered] * {
    visibility: hidden !important;
    pointer-events: none !important;
  }
`)

/** For a page that keeps its state but can be neither seen, pressed nor reached by key. */
export const covered: object = {dataSet: {covered: 'true'}}
