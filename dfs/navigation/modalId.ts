/** The id of the stack in which a screen is shown as a modal. */
export function getModalId(screen: string): string {
  return `modal-${screen}`
}
