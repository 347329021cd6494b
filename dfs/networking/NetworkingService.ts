/*
 * Sends the library's REST and GraphQL requests and turns what comes back into a body or a typed
 * error. The verb methods and graphQL funnel into methodHandler, which waits for the base address
 * if the URL is relative, then lets asPlayer send with the player's token and renew it when
 * refused. Afterwards it looks for codes that end the session and hands the answer to
 * handleResult. The base address belongs to the instance, while tokens and the renewal under way
 * live in the platform's session. Relative requests get through once setBaseURL has been given an
 * address.
 */
import {
  HTTP_METHODS,
  LOGOUT_ERROR_CODES,
  NETWORK_ERRORS,
  STATUS_CODES,
} from '@dfs/constants/networking'
import {GivenUpError} from '@dfs/errors/GivenUpError'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {PlayerLeftError} from '@dfs/errors/PlayerLeftError'
import {getDeviceInfo} from '@dfs/setup/device'
import {store} from '@dfs/store'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {
  isPage,
  isRecord,
  isRefusal,
  type UnknownRecord,
} from '@platform/http/answers'
import {asPlayer, PlayerHasLeft} from '@platform/http/asPlayer'
import {
  createHttpClient,
  type HttpRequest,
  type HttpResponse,
  LONGEST_WAIT,
  wasCancelled,
} from '@platform/http/client'
import {fetchAnswer} from '@platform/http/fetchAnswer'
import {mayHaveToken} from '@platform/http/tokenHosts'
import {SESSIONS, session} from '@platform/session'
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
  signal?: AbortSignal
  /** Hears it even when its player has left: the server may hold something for them. */
  onAnswer?: (body: unknown) => void
}

export type GraphQLRequest = {
  query?: string
  variables?: UnknownRecord
  operationName?: string
}

/** Sending it twice does no more than sending it once. */
type Steering = {isRead?: boolean}

/** A refused request, as far as the token refresh looks at it. */
export type Failure = {response?: {status?: number}}

type LogOut = () => unknown

/** The one way from the fantasy library to its back-end. */
export class NetworkingService {
  static readonly SessionEndpoint = SESSIONS

  baseURL = ''
  /**
   * Must be declared before addressed: the promise's executor runs at once and replaces this no-op
   * with its resolver. In the opposite order the no-op would overwrite the resolver, and waiting
   * requests would never hear of the address.
   */
  private tellAddressed = () => {}
  private readonly addressed = new Promise<void>(resolve => {
    this.tellAddressed = resolve
  })
  private readonly api = createHttpClient()
  private readonly logout?: LogOut

  constructor({logout, productId}: {logout?: LogOut; productId: string}) {
    this.logout = logout
    // Not awaited, since a constructor can't wait. Until the device details arrive, requests go
    // out without the x- headers.
    start(this.applyAppHeader({productId}))
  }

  /** The token refresh under way; whoever starts one puts it here. */
  get refreshingPromise(): Promise<unknown> | null {
    return session.renewal ?? null
  }

  /**
   * Callers here use null for no refresh, the session uses undefined; getter and setter translate
   * between the two.
   */
  set refreshingPromise(refresh: Promise<unknown> | null) {
    session.renewal = refresh ?? undefined
  }

  /** The player's access token for a stream, renewed first when it ends soon or was refused. */
  freshAccessToken = (refused?: string) =>
    session.freshAccessToken(this.sendRenewal, refused)

  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
    this.api.defaults.baseURL = url
    // An empty address is stored but wakes nobody. The promise resolves once, so a later call
    // changes the address alone.
    if (url) this.tellAddressed()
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

  /**
   * Rejects before anything is sent when the query or its name is missing, or when the name
   * doesn't occur in the query text.
   */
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
    // The POST default would count as a write, so the query text decides instead: "query Lobby
    // {...}" is a read, "mutation Join {...}" is not. Reads alone get the wider renewal rule in
    // isTokenRefused.
    const body = await this.methodHandler<unknown>(
      HTTP_METHODS.POST,
      {url, data: {query, variables, operationName}, headers},
      {isRead: !/^\s*mutation\b/.test(query)},
    )
    if (!isRecord(body)) throw new NetworkingError(GENERIC_FAILURE)
    // Errors win over data: an answer that carries both is thrown and its partial data dropped.
    if (body.errors) throw graphQLError(body.errors)
    return body.data as T
  }

  async methodHandler<T>(
    method: string,
    options: RequestOptions,
    {isRead}: Steering = {isRead: method === HTTP_METHODS.GET},
  ): Promise<T> {
    const {url, signal, onAnswer} = options
    // Absolute URLs don't depend on the base address and skip the wait.
    if (!/^https?:/i.test(url)) await this.untilAddressed()
    const request: HttpRequest = {
      method,
      url,
      signal,
      // Each status counts as an answer instead of a thrown error, because the token check, the
      // logout check and bodyOf all read refused responses.
      validateStatus: () => true,
      ...this.buildRequestOptions(options),
    }
    // Decides whether this URL gets a token at all. For other hosts neither the player's nor the
    // anonymous token is added, and a refusal there triggers no renewal.
    const isOurs = mayHaveToken(url, this.baseURL)
    const isLogIn = method === HTTP_METHODS.POST && url === SESSIONS
    // Written by each send and read after asPlayer is done, so both describe the last attempt.
    let sentToken: string | undefined
    let hasPlayerLeft = false
    let response: HttpResponse | undefined
    try {
      response = await asPlayer<HttpResponse>({
        send: async accessToken => {
          // Compares with the attempt before, so it has to run before sentToken is overwritten. A
          // first send with token A leaves it false; a second send without a token finds A in
          // sentToken and sets it to true.
          hasPlayerLeft = !!sentToken && !accessToken
          sentToken = isOurs ? accessToken : undefined
          // Without a player's token the anonymous one is used. If there is none either, the
          // spread below adds no header; otherwise it comes last and replaces an Authorization
          // header from the caller.
          const token = isOurs && (accessToken || this.getAnonToken())
          const bearer = token && {Authorization: `Bearer ${token}`}
          const answer = await this.api.request({
            ...request,
            headers: {...request.headers, ...bearer},
          })
          // Runs once per answered attempt, so a request repeated after a renewal reports twice.
          onAnswer?.(answer.data)
          return answer
        },
        isTokenRefused: answer => {
          // A refused log-in is a wrong password.
          if (!isOurs || isLogIn || isPage(answer)) return false
          if (answer.status === STATUS_CODES.NOT_AUTHORIZED) return true
          // A server that is changing a session may stumble over its old token.
          return !!isRead && answer.status >= 400 && !!this.refreshingPromise
        },
        renew: this.sendRenewal,
        isRead,
      })
    } catch (failure) {
      // Departure and cancellation get their own error types. Other failures fall through with
      // response still undefined, which handleResult turns into the generic error.
      if (failure instanceof PlayerHasLeft) {
        throw new PlayerLeftError(GENERIC_FAILURE)
      }
      if (wasCancelled(failure)) throw new GivenUpError(GENERIC_FAILURE)
    }
    // It was asked once more for a visitor, who may not see everything.
    if (hasPlayerLeft && response && isRefusal(response)) {
      throw new PlayerLeftError(GENERIC_FAILURE)
    }
    // A late refusal of the token before this one ends no session.
    const isCurrent = !!sentToken && sentToken === session.now()?.accessToken
    if (isCurrent && response && response.status >= 400) {
      // Awaited, so a logout has finished before the caller gets the error that handleResult
      // throws for this answer.
      await this.checkAccessTokenIssues(response.data)
    }
    return this.handleResult<T>(response)
  }

  /**
   * Who is quick presses before the configuration has said where the API is. In a browser the
   * request would go to the page's own host, and the player's token with it.
   */
  private async untilAddressed(): Promise<void> {
    if (this.baseURL) return
    // Taken before the wait, so that a request begun by one player isn't sent for another who
    // logged in meanwhile. Both this and the address are checked again afterwards.
    const isSamePlayer = session.rememberPlayer()
    await inTime(this.addressed, LONGEST_WAIT, undefined)
    if (this.baseURL && isSamePlayer()) return
    throw new NetworkingError({
      ...GENERIC_FAILURE,
      message: 'The address of the API is not set yet',
    })
  }

  buildRequestOptions({
    params,
    headers,
    data,
  }: Partial<RequestOptions>): HttpRequest {
    // Leaves absent options out as keys, yet keeps values such as 0, false or an empty text, which
    // a truthiness test would drop.
    return {
      ...(params != null && {params}),
      ...(headers != null && {headers}),
      ...(data != null && {data}),
    }
  }

  async applyAppHeader({productId}: {productId: string}): Promise<void> {
    const device = await getDeviceInfo()
    // Merged into the client's common defaults, from which sendRenewal also copies the x- entries.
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

  /** The token refresh as the token timer asks for it. */
  async blockingRefresh<T extends Failure>(failure: T): Promise<T | undefined> {
    // Resolves to undefined for any other status without renewing; after a renewal it gives back
    // the failure it was handed.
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
    // A body that is no record has no code and so logs nobody out, unless the list itself held
    // undefined.
    const code = isRecord(body) ? body.code : undefined
    const codes: readonly unknown[] = LOGOUT_ERROR_CODES
    if (codes.includes(code)) await this.logout?.()
  }

  /** Past the client, whose failed requests wait for this one. */
  private readonly sendRenewal = async (body: unknown) => {
    // An arrow function because it is handed to the session and asPlayer as a bare value and still
    // needs this instance.
    if (!this.baseURL) throw new Error('The address of the API is not set yet')
    const appHeaders = Object.entries(this.api.defaults.headers.common).filter(
      ([name]) => name.startsWith('x-'),
    )
    // One trailing slash is cut, so a base address with or without it leads to the same place. The
    // renewal identifies itself with the anonymous token, not the player's. The copied app headers
    // come last but can't replace Authorization, as only names starting with x- pass the filter.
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

  private getAnonToken = () => store.getState().authentication.anonToken
}
