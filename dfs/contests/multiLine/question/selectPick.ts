import {getContestKey} from '@dfs/contests/contestKey'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import type {MinimalQuestion} from '@dfs/services/clientBackend/multiLine'
import type {store} from '@dfs/store'
import type {ContestView, PickEmRecord} from '@dfs/store/slices/pickEm'
import {isBlocked, shownLine} from './question'

type State = ReturnType<typeof store.getState>

const NO_PICKS: PickEmRecord = {}

const picksIn = (state: State, contest: ContestView) =>
  state.pickEm[getContestKey(contest)] ?? NO_PICKS

type Pick = {
  choiceId?: string
  /** What the choice paid when it was picked. */
  multiplier?: number
  isCoverage: boolean
}

/** All that the choices of one question show of the contest's picks. */
export const selectPick =
  ({questionId, ...contest}: ContestView & {questionId: string}) =>
  (state: State): Pick => {
    const {selections, multipliersByChoice, prizeType} = picksIn(state, contest)
    const choiceId = selections?.[questionId]
    return {
      choiceId,
      multiplier: choiceId ? multipliersByChoice?.[choiceId] : undefined,
      // Otherwise no choice shows the prize type, and none is drawn anew for it.
      isCoverage:
        prizeType === PickEmPrizeTypes.flex &&
        (!!choiceId || productId === Products.ostrel),
    }
  }

/** Stays the same when the current line is picked. */
export const selectShownLine =
  ({
    question,
    isPickShown,
    ...contest
  }: ContestView & {question: MinimalQuestion; isPickShown: boolean}) =>
  (state: State) =>
    shownLine(
      question,
      isPickShown
        ? picksIn(state, contest).selections?.[question._id]
        : undefined,
    )

export const selectIsBlocked =
  ({
    contest,
    ...row
  }: {contest: ContestView} & Parameters<typeof isBlocked>[1]) =>
  (state: State): boolean =>
    isBlocked(picksIn(state, contest), row)
