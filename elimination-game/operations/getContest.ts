/*
 * Reads the contest and prepares a landing that stores it, its entry count and, if it governs the
 * clocks, whether the player is in the waiting room. `put` also looks at the live question in the
 * store, so a caller that reads both has to pass the questions to `land` ahead of the contest.
 */
import type {EliminationContest} from '../store/records'
import {res} from '../store/res'
import {selectLiveQuestion} from '../store/selectors'
import {setContest} from '../store/slices/contests'
import {updateEntryCounts} from '../store/slices/entries'
import {setIsInWaitingRoom, setWaitingRoom} from '../store/slices/game'
import {store} from '../store/store'
import {GetContest} from './documents'
import {fetchGraphQL, gameConfig} from './fetchGraphQL'
import {governsClocks} from './governsClocks'
import type {Landing} from './land'

/** The contest, and whether the player waits for its host. */
export async function getContest(contestId: string): Promise<Landing> {
  const {contest: given} = await fetchGraphQL<{contest?: EliminationContest}>({
    query: GetContest,
    operationName: 'getContest',
    variables: {contestId, groupId: gameConfig().groupId},
  })
  const put: Landing['put'] = newest => {
    const [contest] = newest([given])
    // An answer without a contest, or with one that has no id, changes nothing.
    if (!contest) return
    const {entriesCount, status, waitingRoom, extendedFields} = contest
    store.dispatch(setContest({contest}))
    store.dispatch(updateEntryCounts({contestId, count: entriesCount}))
    if (!governsClocks(contestId)) return
    // Taken from the store now and not before the request, so that a round which landed a moment
    // ago counts.
    const round = selectLiveQuestion(contestId)(store.getState())
    // Its answer may be from just before the first round.
    const hasBegun = round?.status === res.QuestionStatus.Available
    // With no active contest, no available round and no enabled waiting room, the flag keeps its
    // value.
    if (status === res.Status.Active || hasBegun) {
      store.dispatch(setIsInWaitingRoom({value: false}))
    } else if (waitingRoom?.enabled) {
      store.dispatch(
        setWaitingRoom({
          isInWaitingRoom: true,
          lockTime: extendedFields?.hostStartTime,
        }),
      )
    }
  }
  return {records: [given], put}
}
