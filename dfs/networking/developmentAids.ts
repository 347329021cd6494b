// No screen uses it.

import {HTTP_METHODS} from '@dfs/constants/networking'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {sleep} from '@platform/async/timing'
import {isAndroid} from '@platform/device/os'

/** For trying out a screen before its request exists; no caller ships. */

/** Answers with the payload after a while, or fails with the given error. */
export async function placeholderAPI<T>({
  payload,
  testError,
  time = 300,
}: {
  payload?: T
  testError?: unknown
  time?: number
}): Promise<T | undefined> {
  await sleep(time)
  if (!testError) return payload
  if (testError instanceof NetworkingError) throw testError
  throw new NetworkingError({
    name: 'Generic Error',
    message: 'Test Error From API',
    errorCode: 'default',
  })
}

type LocalRequest = {
  url: string
  method?: string
  headers?: Record<string, string>
  data?: unknown
}

/** One request outside the networking service. */
export async function localAPIHandler({
  url,
  method = HTTP_METHODS.GET,
  headers,
  data = {},
}: LocalRequest): Promise<Record<string, unknown> & {error: null}> {
  try {
    const response = await fetch(url, {
      method,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'Access-Control-Allow-Origin': '*',
        ...headers,
      },
      // Reads travel without a body; the platform refuses one.
      body: method === HTTP_METHODS.GET ? undefined : JSON.stringify(data),
    })
    if (!response.ok) throw new Error(`Status ${response.status}`)
    const body: unknown = await response.json()
    const members = typeof body === 'object' && !Array.isArray(body) ? body : {}
    return {...members, error: null}
  } catch {
    throw new NetworkingError({
      name: 'Networking Error',
      message: 'Error making third party networking request',
      errorCode: 'core.1',
    })
  }
}

export const localNetworkingService = {
  post: (options: LocalRequest) =>
    localAPIHandler({method: HTTP_METHODS.POST, ...options}),
}

/** Where the client back-end answers on the developer's machine. */
export function clientBackendLocalURL(): string {
  // An Android emulator reaches its host under this address.
  return `http://${isAndroid ? '10.0.2.2' : 'localhost'}:4000`
}
