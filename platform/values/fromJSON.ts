/** What a text says as JSON; any other text stays as it is. */
export function fromJSON(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}
