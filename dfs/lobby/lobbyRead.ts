/*
 * Describes how the lobby's contests are fetched and stored. `ask` runs one of two backend reads,
 * chosen by product, and both answer with a flat list of contests beside `lobbySections`. `take`
 * then spreads that answer over the lobby and settings slices.
 */
import {ContestStatus} from '@dfs/enums/contests'
import {Products} from '@dfs/enums/products'
import {services} from '@dfs/services'
import {Product} from '@dfs/setup/Product'
import {batch, store} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {setDepositCtaImage, setLobby} from '@dfs/store/slices/lobby'
import {setHasDeposited} from '@dfs/store/slices/settings'
import type {Subject} from '@platform/reads/subject'

type Query = {contestStatuses: ContestStatus[]; userId: string}

/**
 * Sets `lobbySections` to undefined explicitly, so that `keep` can take the same fields from
 * either read.
 */
async function readLobby(query: Query) {
  const answer = await services.clientBackendService.getLobbyData(query)
  return {...answer, contests: answer.contests ?? [], lobbySections: undefined}
}

/**
 * Flattens the sections in their order: sections with 2, no and 3 contests give a list of 5. A
 * contest that stands in two sections appears twice in it.
 */
async function readSectionedLobby(query: Query) {
  const {clientBackendService} = services
  const answer = await clientBackendService.getSectionedLobbyData(query)
  const contests = answer.lobbySections.flatMap(
    section => section.contests ?? [],
  )
  return {...answer, contests}
}

const read = Product.select<typeof readLobby | typeof readSectionedLobby>({
  default: readLobby,
  [Products.ostrel]: readSectionedLobby,
})

type Lobby = Awaited<ReturnType<typeof read>>

function keep({lobbySections, depositCTA, ...lobby}: Lobby): void {
  // Taken when the answer is stored, so a deposit recorded during the request is seen.
  const {settings} = store.getState()
  batch(() => {
    const {contests, lobbyHeroes: heroes = []} = lobby
    store.dispatch(setLobby({contests, heroes, sections: lobbySections}))
    // Whoever has deposited once has, whatever was known when this was asked.
    const hasDeposited =
      settings.hasDeposited || lobby.depositHistory?.hasDeposited
    // Undefined means that nothing is known, and the setting stays as it was. A stored false with
    // no history gives undefined; a stored false with a history of false gives false, which is
    // dispatched.
    if (hasDeposited !== undefined) {
      store.dispatch(setHasDeposited({hasDeposited}))
    }
    // An answer without an image leaves the stored one in place.
    if (depositCTA?.image) {
      store.dispatch(setDepositCtaImage({image: depositCTA.image}))
    }
  })
}

/** The contests that are offered. */
export const lobbyRead = ({
  contestStatuses = [ContestStatus.active, ContestStatus.upcoming],
}: {
  contestStatuses?: ContestStatus[]
} = {}): Subject<Lobby> => ({
  key: ['fantasy', 'lobby'],
  // The user id is read at each asking, not when the subject is made, so a change of user is
  // picked up.
  ask: () => read({contestStatuses, userId: selectUserId(store.getState())}),
  take: keep,
})
