import {App, type HostProps} from './start/App'
import {StoreProvider} from './store/store'

/** What the game's own elements stand in, wherever a host shows them. */
export function ProgressiveEliminationWrapper(props: HostProps) {
  return (
    <StoreProvider>
      <App {...props} />
    </StoreProvider>
  )
}
