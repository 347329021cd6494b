import {isPage} from '@platform/http/answers'
import {asPlayer} from '@platform/http/asPlayer'
import {mayHaveToken} from '@platform/http/tokenHosts'
import {SESSIONS, session} from '@platform/session'
import type {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import type {QueryParams} from '@services/shared/ParamUtils'
import type {GolfServiceResult, ServiceError} from '@services/shared/results'
import type {TokenManager} from '@services/tokens/TokenManager'
import {type Answer, type HttpSender, toResult} from './answers'

export type ReadRequest = {
  url: string
  params?: QueryParams
  headers?: Record<string, string>
}

export type WriteRequest = {
  url: string
  data?: unknown
  headers?: Record<string, string>
}

export type GraphQLRequest = {
  url: string
  data: {query: string; variables?: object; operationName?: string}
  headers?: Record<string, string>
}

export type GraphQLResult<Data extends object> = {
  data?: Partial<Data>
  errors?: {message?: string}[]
  error?: ServiceError
}

type SentRequest = ReadRequest &
  WriteRequest & {
    method: string
    /** In milliseconds. */
    timeout?: number
  }

type Collaborators = {
  api: HttpSender
  appName: string
  deviceInfoManager: DeviceInfoManager
  tokenManager: TokenManager
}

// Every other request waits for the renewal, so it can't take for ever.
const LONGEST_RENEWAL_MS = 15_000

/**
 * Sends the golf side's requests. A refusal of the server is a result; only a
 * request without any answer rejects.
 */
export class NetworkingService {
  private baseURL = ''
  private appHeaders: Record<string, string> = {}

  constructor(private readonly using: Collaborators) {}

  get = <Body extends object>(request: ReadRequest) =>
    this.send<Body>({...request, method: 'GET'})

  post = <Body extends object>(request: WriteRequest) =>
    this.send<Body>({...request, method: 'POST'})

  patch = <Body extends object>(request: WriteRequest) =>
    this.send<Body>({...request, method: 'PATCH'})

  delete = <Body extends object>(request: WriteRequest) =>
    this.send<Body>({...request, method: 'DELETE'})

  graphQL = async <Data extends object>(
    request: GraphQLRequest,
  ): Promise<GraphQLResult<Data>> =>
    this.send<GraphQLResult<Data>>({...request, method: 'POST'})

  getBaseURL = () => this.baseURL

  setBaseURL({url}: {url: string}): void {
    this.baseURL = url
  }

  /** From now on each request tells which app, build and device it is from. */
  async applyAppHeader(productId: string | undefined): Promise<void> {
    const device = await this.using.deviceInfoManager.getDeviceInfo()
    const headers = {
      'x-app-name': this.using.appName,
      'x-app-version': device.appVersion,
      'x-app-build': device.appBuildNumber,
      'x-device-id': device.deviceUniqueId,
      'x-platform': device.platform,
      'x-product-id': productId,
    }
    this.appHeaders = {}
    for (const [name, value] of Object.entries(headers)) {
      if (value) this.appHeaders[name] = value
    }
  }

  refreshSession = () => session.renew(this.sendRenewal)

  /** The player's access token for a stream, renewed first when it ends soon or was refused. */
  freshAccessToken = (refused?: string) =>
    session.freshAccessToken(this.sendRenewal, refused)

  private readonly sendRenewal = (data: unknown) =>
    this.deliver({
      method: 'POST',
      url: SESSIONS,
      data,
      timeout: LONGEST_RENEWAL_MS,
    })

  private async send<Body extends object>(
    request: SentRequest,
  ): Promise<GolfServiceResult<Body>> {
    const answer = await asPlayer({
      send: token => this.deliver(request, token),
      // A refused sign-in is a wrong password.
      isTokenRefused: ({status}) =>
        status === 401 && request.url !== SESSIONS && this.isOurs(request.url),
      renew: this.sendRenewal,
      isRead: request.method === 'GET',
    })
    return toResult(answer)
  }

  private async deliver(
    sent: SentRequest,
    accessToken?: string | null,
  ): Promise<Answer> {
    const answer = await this.request(sent, accessToken)
    if (isPage(answer) && !sent.url.endsWith('.html')) {
      throw new Error('A page came in the place of an answer')
    }
    return answer
  }

  private async request(
    {url, headers, ...request}: SentRequest,
    accessToken?: string | null,
  ): Promise<Answer> {
    const token =
      this.isOurs(url) &&
      (accessToken || (await this.using.tokenManager.getAnonToken()))
    try {
      return await this.using.api.request({
        ...request,
        url: this.addressOf(url),
        headers: {
          // Without a body too, or the client may call it a form.
          ...(request.method !== 'GET' && {'Content-Type': 'application/json'}),
          ...this.appHeaders,
          ...(token && {Authorization: `Bearer ${token}`}),
          ...headers,
        },
        validateStatus: () => true,
      })
    } catch (error) {
      // This error gets logged, and the client's own one carries the request's
      // body and token. Some addresses hold a secret as well.
      throw new Error(error instanceof Error ? error.message : 'No answer')
    }
  }

  private isOurs = (url: string) => mayHaveToken(url, this.baseURL)

  private addressOf(url: string): string {
    if (/^https?:/i.test(url)) return url
    // In a browser the page's own host would answer with a page.
    if (!this.baseURL) throw new Error('The address of the API is not set yet')
    return `${this.baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`
  }
}
