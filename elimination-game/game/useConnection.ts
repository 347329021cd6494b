import {start} from '@platform/async/start'
import {useRead} from '@platform/reads/useRead'
import {useEffect, useState} from 'react'
import {LONGEST_PAUSE, readGame} from '../operations/readGame'
import {res} from '../store/res'
import {selectLiveQuestion} from '../store/selectors'
import {forgetChoiceCounts} from '../store/slices/entries'
import {store} from '../store/store'

/**
 * "opening": nothing is known of the game yet. "lost": what happens now, nobody tells.
 * "live": it is told. What happened before may still be on its way, but a player who had to
 * wait for that could miss the round, and the server judges each tap.
 */
export type Connection = 'opening' | 'lost' | 'live'

/** While nobody hears of them, those of an open round grow old. */
function forgetOldCounts(contestId: string): void {
  const round = selectLiveQuestion(contestId)(store.getState())
  if (round?.status === res.QuestionStatus.Available) {
    store.dispatch(forgetChoiceCounts({contestId}))
  }
}

/** Reads the game as its page opens, and again whenever its live events are heard anew. */
export function useConnection(contestId: string, userId: string) {
  const [isHeard, setIsHeard] = useState(false)
  const {hasAnswer, readNow} = useRead({
    key: ['live game', contestId, userId],
    ask: () => readGame(contestId, userId),
    longestPause: LONGEST_PAUSE,
  })

  // From an earlier visit.
  useEffect(() => forgetOldCounts(contestId), [contestId])

  function connection(): Connection {
    if (!hasAnswer) return 'opening'
    return isHeard ? 'live' : 'lost'
  }

  return {
    connection: connection(),
    onHearing() {
      setIsHeard(true)
      start(readNow())
    },
    onBreak() {
      setIsHeard(false)
      forgetOldCounts(contestId)
    },
  }
}
