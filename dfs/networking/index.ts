/*
 * Creates the shared networking service and connects its logout to session and navigation.
 */
import {productId} from '@dfs/enums/productId'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {session} from '@platform/session'
import {NetworkingService} from './NetworkingService'

export {NetworkingError} from '@dfs/errors/NetworkingError'
export * as SSE from '@platform/liveEvents/realtimeEvents'
export {NetworkingService} from './NetworkingService'

async function logout(): Promise<void> {
  // Awaited, so onboarding becomes the root after the session is gone.
  await session.lose()
  LibrarySetup.getInstance().navigation().setOnboardingRoot()
}

export const networkingService = new NetworkingService({
  logout,
  productId,
})
