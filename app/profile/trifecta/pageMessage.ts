type PageMessage = {name?: string; payload?: unknown}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** What the page reports; any other text asks the app to close the page. */
export function readPageMessage(text: string): PageMessage | undefined {
  const {name, payload} = (parsed(text) ?? {}) as PageMessage
  return name || payload ? {name, payload} : undefined
}
