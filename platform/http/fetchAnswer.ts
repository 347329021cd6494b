import {type Answer, isPage} from './answers'

type Request = {
  method?: string
  headers?: Record<string, string>
  body?: string
  /** In milliseconds, until the whole answer is here. */
  timeout?: number
}

/**
 * One request past the clients, for what must work before they have an address
 * and a token. It always ends: with the server's own answer, or by a rejection.
 */
export async function fetchAnswer(
  url: string,
  {timeout = 15_000, ...request}: Request = {},
): Promise<Answer> {
  const controller = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  // Not every platform ends a request that is aborted while its body comes.
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error('No answer in time'))
      controller.abort()
    }, timeout)
  })
  try {
    const {signal} = controller
    return await Promise.race([read(fetch(url, {...request, signal})), late])
  } finally {
    clearTimeout(timer)
  }
}

async function read(responding: Promise<Response>): Promise<Answer> {
  const response = await responding
  const answer = {status: response.status, data: parsed(await response.text())}
  if (isPage(answer)) throw new Error('A page came in the place of an answer')
  return answer
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}
