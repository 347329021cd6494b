import {clock} from '@platform/clock'
import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios'
import {isPage} from './answers'
import {readBody} from './readBody'

export type HttpClient = AxiosInstance
export type HttpRequest = AxiosRequestConfig
export type HttpResponse<T = unknown> = AxiosResponse<T>
/** As it leaves, with all headers. */
export type SentHttpRequest = InternalAxiosRequestConfig

/** In milliseconds; long enough for a picture over a slow connection. */
export const LONGEST_WAIT = 60_000

/**
 * A client of its own, without any address, header or step; its owner adds
 * them. Lists travel as `name[]=a&name[]=b`, missing values not at all, and no
 * answer brings null.
 */
export function createHttpClient(): HttpClient {
  const client = axios.create({
    timeout: LONGEST_WAIT,
    // `readBody` does it.
    transformResponse: [],
  })
  client.interceptors.request.use(request =>
    Object.assign(request, {askedAt: Date.now()}),
  )
  client.interceptors.response.use(
    async response => {
      learnTime(response)
      response.data = await readBody(response.data)
      return response
    },
    async failure => {
      const response = failedResponse(failure)
      if (response) response.data = await readBody(response.data)
      throw failure
    },
  )
  return client
}

function learnTime(response: HttpResponse): void {
  const {method, askedAt}: SentHttpRequest & {askedAt?: number} =
    response.config
  // What is read may come out of a cache, and a page from anybody.
  if (/^get$/i.test(method ?? '') || isPage(response)) return
  clock.learn(response.headers.date, askedAt ?? 0)
}

/** What the server answered, when a request failed although it answered. */
export function failedResponse(error: unknown): HttpResponse | undefined {
  return axios.isAxiosError(error) ? error.response : undefined
}

/** Whether a request failed because its caller gave it up. */
export const wasCancelled = (error: unknown): boolean => axios.isCancel(error)
