/*
 * Passes the golf side's requests on to the one `NetworkingService` it is given. Callers either
 * use the method for their verb or hand `request` a description whose `type` picks that method.
 * The base address and the app headers live in the service, so a change made here holds for
 * everything that shares it.
 */
import {HttpMethods} from '@services/shared/enums'
import type {
  GolfServiceRequest,
  GolfServiceResult,
} from '@services/shared/results'
import type {
  GraphQLRequest,
  NetworkingService,
  ReadRequest,
  WriteRequest,
} from './NetworkingService'

/** The only way to the golf back-end. */
export class NetworkingManager {
  static readonly HttpMethod = HttpMethods
  static readonly GraphQLMethod = 'GRAPHQL'

  private readonly service: NetworkingService

  constructor({networkingService}: {networkingService: NetworkingService}) {
    this.service = networkingService
  }

  get baseURL(): string {
    return this.service.getBaseURL()
  }

  /**
   * The service also gives this address to its token check, so a change can affect which urls get
   * a token as well as where relative paths lead.
   */
  set baseURL(url: string) {
    this.service.setBaseURL({url})
  }

  request<Body extends object>({
    type,
    path: url,
    bodyParams: data,
  }: GolfServiceRequest): Promise<GolfServiceResult<Body>> {
    switch (type) {
      case 'GET':
        // A GET drops `bodyParams`: `{type: 'GET', path: '/a', bodyParams: {x: 1}}` asks for `/a`
        // alone.
        return this.service.get({url})
      case 'POST':
        return this.service.post({url, data})
      case 'PATCH':
        return this.service.patch({url, data})
      case 'DELETE':
        return this.service.delete({url, data})
      case 'GRAPHQL':
        return this.service.graphQL({
          url,
          data: data as GraphQLRequest['data'],
        }) as Promise<GolfServiceResult<Body>>
      default:
        // Types match exactly, so `get` ends here. It rejects with a plain string, which has no
        // `message` to read.
        return Promise.reject(`Type: ${type} is not a valid request type.`)
    }
  }

  /**
   * Arrow fields keep their `this`, so callers may pass `networking.get` around by itself.
   */
  get = <Body extends object>(request: ReadRequest) =>
    this.service.get<Body>(request)

  post = <Body extends object>(request: WriteRequest) =>
    this.service.post<Body>(request)

  patch = <Body extends object>(request: WriteRequest) =>
    this.service.patch<Body>(request)

  delete = <Body extends object>(request: WriteRequest) =>
    this.service.delete<Body>(request)

  graphQL = <Data extends object>(request: GraphQLRequest) =>
    this.service.graphQL<Data>(request)

  refreshSession = () => this.service.refreshSession()
  freshAccessToken = (refused?: string) =>
    this.service.freshAccessToken(refused)
  applyAppHeader = (productId: string | undefined) =>
    this.service.applyAppHeader(productId)
}
