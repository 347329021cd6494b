import {fromJSON} from '@platform/values/fromJSON'

type PageMessage = {name?: string; payload?: unknown}

/** What the page reports; any other text asks the app to close the page. */
export function readPageMessage(text: string): PageMessage | undefined {
  const {name, payload} = (fromJSON(text) ?? {}) as PageMessage
  return name || payload ? {name, payload} : undefined
}
