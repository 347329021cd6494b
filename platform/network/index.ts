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
}
