import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios'

export type HttpClient = AxiosInstance
export type HttpRequest = AxiosRequestConfig
export type HttpResponse<T = unknown> = AxiosResponse<T>
/** As it leaves, with all headers. */
export type SentHttpRequest = InternalAxiosRequestConfig

/** In milliseconds; long enough for a picture over a slow connection. */
const LONGEST_WAIT = 60_000

/**
 * A client of its own, without any address, header or step; its owner adds
 * them. Lists travel as `name[]=a&name[]=b`, missing values not at all.
 */
export function createHttpClient(): HttpClient {
  return axios.create({timeout: LONGEST_WAIT})
}

/** What the server answered, when a request failed although it answered. */
export function failedResponse(error: unknown): HttpResponse | undefined {
  return axios.isAxiosError(error) ? error.response : undefined
}

/** The request that failed, to send it once more. */
export function failedRequest(error: unknown): SentHttpRequest | undefined {
  return axios.isAxiosError(error) ? error.config : undefined
}

/** Whether a request failed because its caller gave it up. */
export const wasCancelled = (error: unknown): boolean => axios.isCancel(error)
