/*
 * Reads the pick'em lobby through the shared read under a key that includes the contest statuses,
 * so different statuses are kept as separate answers. The lobby is null until an answer is there.
 */
import {ContestStatus} from '@dfs/enums/contests'
import {useRead} from '@platform/reads/useRead'
import {useState} from 'react'
import {useClientBackendService} from '../useService'

/** Which contest the pick'em lobby opens and what it advertises. */
export function useGetPickEmLobby({
  contestStatuses = [ContestStatus.active, ContestStatus.upcoming],
}: {
  /** Those of the first time count. */
  contestStatuses?: ContestStatus[]
} = {}) {
  const clientBackendService = useClientBackendService()
  // The default list is a new array at each drawing; holding the first one keeps the key and the
  // query steady.
  const [statuses] = useState(contestStatuses)
  const {
    answer: lobby = null,
    readNow: fetchPickEmLobby,
    isReading: isLoading,
    error,
  } = useRead({
    key: ['fantasy', 'pickEm lobby', statuses],
    ask: async () => {
      const query = {contestStatuses: statuses}
      return (await clientBackendService.getPickEmLobby(query)).data
    },
  })
  return {isLoading, error, fetchPickEmLobby, lobby}
}
