import type {EliminationContest} from '../store/records'
import {res} from '../store/res'
import {setContest} from '../store/slices/contests'
import {updateEntryCounts} from '../store/slices/entries'
import {setIsInWaitingRoom, setWaitingRoom} from '../store/slices/game'
import {batch, store} from '../store/store'
import {GetContest} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'
import {governsClocks} from './governsClocks'

/** The contest, and whether the player waits for its host. */
export async function getContest(contestId: string): Promise<void> {
  const {groupId} = gameConfig()
  const result = await fetchGraphQL<{contest?: EliminationContest | null}>({
    query: GetContest,
    operationName: 'getContest',
    variables: {contestId, groupId},
  })
  const contest = result?.data?.contest
  if (!contest) return

  batch(() => {
    const {entriesCount, status, waitingRoom, extendedFields} = contest
    store.dispatch(setContest({contest}))
    store.dispatch(updateEntryCounts({contestId, count: entriesCount}))
    if (!governsClocks(contestId)) return
    if (status === res.Status.Active) {
      store.dispatch(setIsInWaitingRoom({value: false}))
    } else if (waitingRoom?.enabled) {
      store.dispatch(
        setWaitingRoom({
          isInWaitingRoom: true,
          lockTime: extendedFields?.hostStartTime,
        }),
      )
    }
  })
}
