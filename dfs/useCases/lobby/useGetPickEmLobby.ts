import {ContestStatus} from '@dfs/enums/contests'
import type {ClientBackendService} from '@dfs/services/clientBackend/ClientBackendService'
import {useCallback, useState} from 'react'
import {useNewestRead} from '../useNewestRead'
import {useClientBackendService} from '../useService'

type PickEmLobby = Awaited<
  ReturnType<ClientBackendService['getPickEmLobby']>
>['data']

/** Which contest the pick'em lobby opens and what it advertises. */
export function useGetPickEmLobby({
  contestStatuses = [ContestStatus.active, ContestStatus.upcoming],
}: {
  /** Those of the first time count. */
  contestStatuses?: ContestStatus[]
} = {}) {
  const clientBackendService = useClientBackendService()
  const [statuses] = useState(contestStatuses)
  const [lobby, setLobby] = useState<PickEmLobby | null>(null)
  const {read, isLoading, error} = useNewestRead({isLoadingAtFirst: true})

  const fetchPickEmLobby = useCallback(
    () =>
      read(
        () => clientBackendService.getPickEmLobby({contestStatuses: statuses}),
        ({data}) => setLobby(data),
      ),
    [clientBackendService, read, statuses],
  )
  return {isLoading, error, fetchPickEmLobby, lobby}
}
