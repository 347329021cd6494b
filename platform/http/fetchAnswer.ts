import {within} from '@platform/async/within'
import {clock} from '@platform/clock'
import {type Answer, isPage} from './answers'
import {readBody} from './readBody'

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
  const askedAt = Date.now()
  const controller = new AbortController()
  const {signal} = controller
  try {
    // Not every platform ends a request that is aborted while its body comes.
    const reading = read(fetch(url, {...request, signal}))
    const {date, ...answer} = await within(timeout, reading)
    // What is read may come out of a cache.
    if (request.method === 'POST') clock.learn(date, askedAt)
    return answer
  } catch (failure) {
    controller.abort()
    throw failure
  }
}

async function read(responding: Promise<Response>) {
  const response = await responding
  const answer: Answer = {
    status: response.status,
    data: await readBody(await response.text()),
  }
  if (isPage(answer)) throw new Error('A page came in the place of an answer')
  return {...answer, date: response.headers.get('date')}
}
