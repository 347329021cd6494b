import {start} from '@platform/async/start'
import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
} from 'expo-network'

/** Unknown (null) until the system has said something. */
export type Connection = {isConnected: boolean | null}

const read = (state: NetworkState): Connection => ({
  isConnected: state.isConnected ?? null,
})

export const network = {
  async fetch(): Promise<Connection> {
    try {
      return read(await getNetworkStateAsync())
    } catch {
      return {isConnected: null}
    }
  },

  /** Tells changes only, never the state at subscribing. */
  onChange(listener: (connection: Connection) => void): () => void {
    const subscription = addNetworkStateListener(state => listener(read(state)))
    return () => subscription.remove()
  },

  /** Tells when the device is online again. Systems tell of lesser changes all the time. */
  onReturn(listener: () => void): () => void {
    let isAway: boolean | undefined
    start(async () => {
      const {isConnected} = await network.fetch()
      isAway ??= isConnected === false
    })
    return network.onChange(({isConnected}) => {
      if (isConnected === null) return
      const isBack = isAway && isConnected
      isAway = !isConnected
      if (isBack) listener()
    })
  },
}
