import {
  HTTP_METHODS,
  LOGOUT_ERROR_CODES,
  NETWORK_ERRORS,
  STATUS_CODES,
} from '@dfs/constants/networking'
import {GivenUpError} from '@dfs/errors/GivenUpError'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {getDeviceInfo} from '@dfs/setup/device'
import {store} from '@dfs/store'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {isPage, isRecord, type UnknownRecord} from '@platform/http/answers'
import {
  createHttpClient,
  failedRequest,
  failedResponse,
  type HttpRequest,
  type HttpResponse,
  type SentHttpRequest,
  wasCancelled,
} from '@platform/http/client'
import {fetchAnswer} from '@platform/http/fetchAnswer'
import {mayHaveToken} from '@platform/http/tokenHosts'
import {SESSIONS, session} from '@platform/session'
import {readClaims} from '@platform/tokens/claims'
import {
  type Answer,
  bodyOf,
  graphQLError,
  isGraphQL,
  type Pagination,
  paginationOf,
} from './answers'
import {GENERIC_FAILURE} from './failures'

type RequestOptions = {
  url: string
  data?: unknown
  params?: UnknownRecord
  headers?: Record<string, string>
  controller?: AbortController
}

export type GraphQLRequest = {
  query?: string
  variables?: UnknownRecord
  operationName?: string
}

type Steering = {
  /** Sending it twice does no more than sending it once. */
  isRead?: boolean
  isResent?: boolean
  /** Who was signed in when it left. */
  player?: string | null
}
type SentConfig = SentHttpRequest & Steering

/** A refused request, as far as the token refresh looks at it. */
export type Failure = {response?: {status?: number}}

type LogOut = () => unknown

/** The one way from the fantasy library to its back-end. */
export class NetworkingService {
  static readonly SessionEndpoint = SESSIONS

  baseURL = ''
  private readonly api = createHttpClient()
  private readonly logout?: LogOut

  constructor({logout, productId}: {logout?: LogOut; productId: string}) {
    this.logout = logout
    this.api.interceptors.request.use(config => this.insertToken(config))
    this.api.interceptors.response.use(undefined, failure =>
      this.authInterceptor(failure),
    )
    start(this.applyAppHeader({productId}))
  }

  /** The token refresh under way; whoever starts one puts it here. */
  get refreshingPromise(): Promise<unknown> | null {
    return session.renewal ?? null
  }

  set refreshingPromise(refresh: Promise<unknown> | null) {
    session.renewal = refresh ?? undefined
  }

  /** The player's access token for a stream, renewed first when it ends soon. */
  freshAccessToken = () => session.freshAccessToken(this.sendRenewal)

  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
    this.api.defaults.baseURL = url
  }

  getBaseURL(): string | undefined {
    return this.api.defaults.baseURL
  }

  get<T>(options: Omit<RequestOptions, 'data'>): Promise<T> {
    return this.methodHandler(HTTP_METHODS.GET, options)
  }

  post<T>(options: RequestOptions): Promise<T> {
    return this.methodHandler(HTTP_METHODS.POST, options)
  }

  patch<T>(options: RequestOptions): Promise<T> {
    return this.methodHandler(HTTP_METHODS.PATCH, options)
  }

  put<T>(options: RequestOptions): Promise<T> {
    return this.methodHandler(HTTP_METHODS.PUT, options)
  }

  delete<T>(options: Omit<RequestOptions, 'params'>): Promise<T> {
    return this.methodHandler(HTTP_METHODS.DELETE, options)
  }

  async graphQL<T>({
    url,
    data = {},
    headers,
  }: {
    url: string
    data?: GraphQLRequest
    headers?: Record<string, string>
  }): Promise<T> {
    const {query, variables, operationName} = data
    if (!query || !operationName || !query.includes(operationName)) {
      throw new NetworkingError({
        name: NETWORK_ERRORS.GRAPHQL_QUERY,
        message: NETWORK_ERRORS.GRAPHQL_QUERY,
        errorCode: 'clientBackend.2',
      })
    }
    const body = await this.methodHandler<unknown>(
      HTTP_METHODS.POST,
      {url, data: {query, variables, operationName}, headers},
      {isRead: !/^\s*mutation\b/.test(query)},
    )
    if (!isRecord(body)) throw new NetworkingError(GENERIC_FAILURE)
    if (body.errors) throw graphQLError(body.errors)
    return body.data as T
  }

  async methodHandler<T>(
    method: string,
    options: RequestOptions,
    steering: Steering = {isRead: method === HTTP_METHODS.GET},
  ): Promise<T> {
    // In a browser it would go to the page's own host, and the player's token with it.
    if (!this.baseURL && !/^https?:/i.test(options.url)) {
      throw new NetworkingError({
        ...GENERIC_FAILURE,
        message: 'The address of the API is not set yet',
      })
    }
    const request: HttpRequest & Steering = {
      method,
      url: options.url,
      signal: options.controller?.signal,
      ...this.buildRequestOptions(options),
      ...steering,
    }
    let response: HttpResponse<unknown> | undefined
    try {
      response = await this.api.request(request)
    } catch (failure) {
      if (wasCancelled(failure)) throw new GivenUpError(GENERIC_FAILURE)
      response = failedResponse(failure)
      // A late refusal of the token before this one ends no session.
      if (response && this.hasCurrentToken(response.config)) {
        await this.checkAccessTokenIssues(response.data)
      }
    }
    const body = this.handleResult<T>(response)
    // What was read for a player who has left must not be shown to the next one.
    const sent: SentConfig | undefined = response?.config
    if (sent?.isRead && sent.player && sent.player !== this.getPlayer()) {
      throw new NetworkingError(GENERIC_FAILURE)
    }
    return body
  }

  buildRequestOptions({
    params,
    headers,
    data,
  }: Partial<RequestOptions>): HttpRequest {
    return {
      ...(params != null && {params}),
      ...(headers != null && {headers}),
      ...(data != null && {data}),
    }
  }

  async applyAppHeader({productId}: {productId: string}): Promise<void> {
    const device = await getDeviceInfo()
    Object.assign(this.api.defaults.headers.common, {
      'x-app-name': device.appName,
      'x-app-version': device.appVersion,
      'x-product-id': productId,
      'x-app-build': device.appBuildNumber,
      'x-device-id': device.idfv,
      'x-platform': os,
      'Content-Type': 'application/json',
      'Access-Control-Allow-Origin': '*',
    })
  }

  insertToken(config: SentConfig): SentConfig {
    const isOurs = mayHaveToken(config.url ?? '', this.baseURL)
    config.headers.set('Authorization', isOurs ? this.getBearer() : null)
    config.player = this.getPlayer()
    return config
  }

  /**
   * Gives a failed request its second chance once the session is fresh. A 401
   * was refused before anything happened, so it may always go again. After any
   * other failure the server may have booked the entry or the payment.
   */
  async authInterceptor(failure: unknown): Promise<unknown> {
    const config: SentConfig | undefined = failedRequest(failure)
    // A refused log-in is a wrong password, not a stale token.
    if (!config || config.isResent || isLogIn(config)) throw failure

    const response = failedResponse(failure)
    // Only the player's token can be the reason, and not every host gets it.
    const isRefused =
      response?.status === STATUS_CODES.NOT_AUTHORIZED &&
      !isPage(response) &&
      !!config.headers.Authorization
    if (!this.refreshingPromise && !isRefused) throw failure
    // Another request may have renewed the session since this one left.
    if (!this.refreshingPromise && this.hasCurrentToken(config)) {
      await session.renew(this.sendRenewal).catch(() => {})
    }
    await session.settled()
    if (!isRefused && !config.isRead) throw failure
    // No answer came to the renewal: the same token would be refused again.
    if (isRefused && this.hasCurrentToken(config)) throw failure
    // Nobody pays for the entry of a player who has left; who reads may be a visitor.
    const player = this.getPlayer()
    const isVisit = config.isRead && !player
    if (config.player && player !== config.player && !isVisit) throw failure

    const again: SentConfig = {...config, isResent: true}
    return this.api.request(again)
  }

  /** The token refresh as the token timer asks for it. */
  async blockingRefresh<T extends Failure>(failure: T): Promise<T | undefined> {
    if (failure.response?.status !== STATUS_CODES.NOT_AUTHORIZED) return
    await session.renew(this.sendRenewal)
    return failure
  }

  handleResult<T>(response?: Answer): T {
    return bodyOf(response) as T
  }

  extractResponsePaginationData(response: Answer): Pagination {
    return paginationOf(response)
  }

  isGraphQLResponse(response: Answer): boolean {
    return isGraphQL(response)
  }

  async checkAccessTokenIssues(body: unknown): Promise<void> {
    const code = isRecord(body) ? body.code : undefined
    const codes: readonly unknown[] = LOGOUT_ERROR_CODES
    if (codes.includes(code)) await this.logout?.()
  }

  /** Past the client, whose failed requests wait for this one. */
  private readonly sendRenewal = async (body: unknown) => {
    if (!this.baseURL) throw new Error('The address of the API is not set yet')
    const appHeaders = Object.entries(this.api.defaults.headers.common).filter(
      ([name]) => name.startsWith('x-'),
    )
    return fetchAnswer(this.baseURL.replace(/\/$/, '') + SESSIONS, {
      method: HTTP_METHODS.POST,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: `Bearer ${this.getAnonToken()}`,
        ...Object.fromEntries(
          appHeaders.map(([name, value]) => [name, String(value)]),
        ),
      },
      body: JSON.stringify(body),
    })
  }

  private getBearer(): string | null {
    const token = this.getAccessToken() || this.getAnonToken()
    return token ? `Bearer ${token}` : null
  }

  private hasCurrentToken({headers}: SentHttpRequest): boolean {
    return headers.Authorization === this.getBearer()
  }

  /** A refresh changes the tokens, not the player. Nobody while signed out. */
  private getPlayer(): string | null | undefined {
    const {accessToken, userId} = store.getState().authentication
    return accessToken ? (readClaims(accessToken)?.uid ?? userId) : null
  }

  private getAccessToken = () => store.getState().authentication.accessToken
  private getAnonToken = () => store.getState().authentication.anonToken
}

function isLogIn({method, url}: SentConfig): boolean {
  return (
    method?.toUpperCase() === HTTP_METHODS.POST &&
    url === NetworkingService.SessionEndpoint
  )
}
