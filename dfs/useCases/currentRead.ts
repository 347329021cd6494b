import {type RootState, store} from '@dfs/store/store'
import {makeReadOrder} from '@platform/async/readOrder'
import isEqual from 'fast-deep-equal'

/**
 * For what the store holds of the player. An answer may be older than what the app has
 * learned since it asked: somebody has signed in, deposited or proved who they are. Then
 * it is asked for again, and only the newest answer is taken.
 */
export function makeCurrentRead(learned: (state: RootState) => unknown) {
  const beginRead = makeReadOrder()

  return async function read<Answer>(
    ask: () => Promise<Answer>,
    take: (answer: Answer) => void,
  ): Promise<Answer> {
    for (;;) {
      const {land} = beginRead()
      const before = learned(store.getState())
      const answer = await ask()
      if (!isEqual(learned(store.getState()), before)) continue
      if (land('')) take(answer)
      return answer
    }
  }
}
