import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
} from 'axios'

export type HttpClient = AxiosInstance
export type HttpRequest = AxiosRequestConfig
export type HttpResponse<T = unknown> = AxiosResponse<T>

/**
 * A client of its own, without any address, header or step; its owner adds
 * them. Lists travel as `name[]=a&name[]=b`, missing values not at all.
 */
export function createHttpClient(): HttpClient {
  return axios.create()
}

/** What the server answered, when a request failed although it answered. */
export function failedResponse(error: unknown): HttpResponse | undefined {
  return axios.isAxiosError(error) ? error.response : undefined
}

/** Whether a request failed because its caller gave it up. */
export const wasCancelled = (error: unknown): boolean => axios.isCancel(error)
