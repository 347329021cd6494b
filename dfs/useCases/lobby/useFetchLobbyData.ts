import {ContestStatus} from '@dfs/enums/contests'
import {Products} from '@dfs/enums/products'
import type {ClientBackendService} from '@dfs/services/clientBackend/ClientBackendService'
import {Product} from '@dfs/setup/Product'
import {batch, store, useAppDispatch} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {setDepositCtaImage, setLobby} from '@dfs/store/slices/lobby'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {makeCurrentRead} from '../currentRead'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

type Query = {contestStatuses: ContestStatus[]; userId: string}

async function readLobby(backend: ClientBackendService, query: Query) {
  const answer = await backend.getLobbyData(query)
  return {...answer, contests: answer.contests ?? [], lobbySections: undefined}
}

async function readSectionedLobby(backend: ClientBackendService, query: Query) {
  const answer = await backend.getSectionedLobbyData(query)
  const contests = answer.lobbySections.flatMap(
    section => section.contests ?? [],
  )
  return {...answer, contests}
}

const read = Product.select<typeof readLobby | typeof readSectionedLobby>({
  default: readLobby,
  [Products.ostrel]: readSectionedLobby,
})

const readNewest = makeCurrentRead(({authentication, settings}) => [
  authentication.userId,
  settings.hasDeposited,
])

export function useFetchLobbyData() {
  const clientBackendService = useClientBackendService()
  const dispatch = useAppDispatch()

  const [fetchLobby, isLoading] = useAsyncCallback(
    async ({
      contestStatuses = [ContestStatus.active, ContestStatus.upcoming],
    }: {
      contestStatuses?: ContestStatus[]
    } = {}) => {
      const ask = async () => {
        const userId = selectUserId(store.getState())
        return read(clientBackendService, {contestStatuses, userId})
      }
      await readNewest(ask, answer => {
        const {contests, lobbySections: sections, depositCTA} = answer
        const heroes = answer.lobbyHeroes ?? []
        const hasDeposited = answer.depositHistory?.hasDeposited
        batch(() => {
          dispatch(setLobby({contests, heroes, sections}))
          // What an earlier answer has told stays true.
          if (hasDeposited !== undefined) {
            dispatch(setHasDeposited({hasDeposited}))
          }
          if (depositCTA?.image) {
            dispatch(setDepositCtaImage({image: depositCTA.image}))
          }
        })
      })
      return {error: null}
    },
    [clientBackendService, dispatch],
  )
  return {isLoading, fetchLobby}
}
