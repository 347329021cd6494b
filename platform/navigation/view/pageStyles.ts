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
  /* Where the system has colours of its own, ours would no longer say what is chosen. */
  @media (forced-colors: active) {
    [aria-selected="true"], [aria-pressed="true"], [aria-checked="true"] {
      outline: 2px solid Highlight;
      outline-offset: -2px;
    }
    [role="slider"] > * {
      background-color: CanvasText !important;
    }
  }
`)

/** For a page that keeps its state but can be neither seen, pressed nor reached by key. */
export const covered: object = {dataSet: {covered: 'true'}}
