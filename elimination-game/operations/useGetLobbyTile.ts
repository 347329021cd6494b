// No screen uses it.

import type {LobbyTileInfo} from '../store/records'
import {GetLobbyTile} from './documents'
import {useGraphQLQuery} from './useGraphQLQuery'

/**
 * Both ids, an undefined groupId too, become part of the key under which useGraphQLQuery shares
 * the answer.
 */
export const useGetLobbyTile = (contestId: string, groupId?: string) =>
  useGraphQLQuery<{lobbyTile?: LobbyTileInfo}>({
    query: GetLobbyTile,
    operationName: 'getLobbyTile',
    variables: {contestId, groupId},
  })
