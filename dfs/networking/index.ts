import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store} from '@dfs/store'
import {NetworkingService} from './NetworkingService'

export {NetworkingError} from '@dfs/errors/NetworkingError'
export * as SSE from '@platform/liveEvents/realtimeEvents'
export {NetworkingService} from './NetworkingService'

function logout(): void {
  store.dispatch(resetAllStateAction())
  LibrarySetup.getInstance().navigation().setOnboardingRoot()
}

export const networkingService = new NetworkingService({
  logout,
  productId: LibrarySetup.getInstance().envConfig().product,
})
