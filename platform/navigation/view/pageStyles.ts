/** Adds rules to the web page that no style of an element can state. */
export function addPageStyles(rules: string): void {
  if (typeof document === 'undefined') return
  const sheet = document.createElement('style')
  sheet.textContent = rules
  document.head.append(sheet)
}

addPageStyles(`
  /* Some screens make parts of themselves visible, which would win over a plain style. */
  [data-covered], [data-covered] * {
    visibility: hidden !important;
    pointer-events: none !important;
  }
  /* No key leads there, and none presses it: a ring would only frame a whole page. */
  [tabindex="-1"]:focus {
    outline: none;
  }
`)

/** For a page that keeps its state but can be neither seen, pressed nor reached by key. */
export const covered: object = {dataSet: {covered: 'true'}}
