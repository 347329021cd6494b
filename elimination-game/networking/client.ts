import {createHttpClient} from '@platform/http/client'
import {makeUUID} from '@platform/uuid'
import {getDeviceInfo} from './getDeviceInfo'

export const client = createHttpClient()
// A round lasts some seconds; whoever waits longer than that misses the next one too.
client.defaults.timeout = 10_000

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
