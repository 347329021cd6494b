/*
 * Wraps the shared lobby read as a fetch function with its loading state.
 */
import {lobbyRead} from '@dfs/lobby/lobbyRead'
import {useFetch} from '../useFetch'

export function useFetchLobbyData() {
  const [fetchLobby, isLoading] = useFetch(lobbyRead)
  return {isLoading, fetchLobby}
}
