import {isRecord} from '@platform/http/answers'
import {
  createHttpClient,
  failedRequest,
  failedResponse,
  type SentHttpRequest,
} from '@platform/http/client'
import {makeUUID} from '@platform/uuid'
import {ERROR_CODES} from './codes'
import {getDeviceInfo} from './getDeviceInfo'
import {refreshAccessToken} from './tokens'

export const client = createHttpClient()
// A round lasts some seconds; whoever waits longer than that misses the next one too.
client.defaults.timeout = 10_000

type Repeatable = SentHttpRequest & {isRepeat?: boolean}

/** A request that came with an expired token goes out once more with a new one. */
client.interceptors.response.use(undefined, async (error: unknown) => {
  const body = failedResponse(error)?.data
  const request: Repeatable | undefined = failedRequest(error)
  const isTokenExpired =
    isRecord(body) && body.errorCodeId === ERROR_CODES.JWT_EXPIRED
  if (!isTokenExpired || !request || request.isRepeat) throw error

  const token = await refreshAccessToken()
  if (!token) throw error
  request.headers.set('Authorization', `Bearer ${token}`)
  request.isRepeat = true
  return client.request(request)
})

/** What every later request of the game says of the app. */
export async function applyAppHeader({
  productId,
}: {
  productId: string
}): Promise<void> {
  const {appName, appVersion, appBuildNumber} = await getDeviceInfo()
  Object.assign(client.defaults.headers.common, {
    'x-app-name': appName,
    'x-app-version': appVersion,
    'x-product-id': productId,
    'x-app-build': appBuildNumber,
    'x-session-id': makeUUID(),
    'Content-Type': 'application/json',
    'Access-Control-Allow-Origin': '*',
  })
}
