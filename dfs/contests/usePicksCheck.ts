import {start} from '@platform/async/start'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {readMissed} from '@platform/reads'
import {useState} from 'react'

/** For a press or an event that shows that some picks of a contest may be gone. */
export function usePicksCheck({
  contestId,
  picksNow,
  takeBack,
}: {
  contestId: string
  /** By question. */
  picksNow: () => Record<string, unknown> | undefined
  /** Resolves to how many went. */
  takeBack: () => Promise<number>
}) {
  const [loading, setLoading] = useState(false)

  /** Resolves to how many went. */
  async function validateSelections(): Promise<number> {
    setLoading(true)
    // The list still offers them.
    start(readMissed('fantasy', 'contest', contestId))
    try {
      return await takeBack()
    } catch {
      // The server checks the picks of an entry once more.
      return 0
    } finally {
      setLoading(false)
    }
  }

  return {
    loading,
    validateSelections,
    async checkQuestionsAgainstSSE(event: RealtimeEventPayload): Promise<void> {
      if (event.contestId !== contestId) return
      if (picksNow()?.[event.questionId ?? '']) await validateSelections()
    },
  }
}
