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
 * "live": what is shown is so.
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
  /** Nothing while the streams are broken. */
  const [heardSince, setHeardSince] = useState<number>()
  const {answer: askedAt, readNow} = useRead({
    key: ['live game', contestId, userId],
    ask: async () => {
      const now = performance.now()
      await readGame(contestId, userId)
      return now
    },
    longestPause: LONGEST_PAUSE,
  })

  // From an earlier visit.
  useEffect(() => forgetOldCounts(contestId), [contestId])

  function connection(): Connection {
    if (askedAt === undefined) return 'opening'
    return heardSince !== undefined && askedAt >= heardSince ? 'live' : 'lost'
  }

  return {
    connection: connection(),
    onHearing() {
      setHeardSince(performance.now())
      start(readNow())
    },
    onBreak() {
      setHeardSince(undefined)
      forgetOldCounts(contestId)
    },
  }
}
