import {
  failures,
  type SubmissionResult,
  type WagerRequest,
} from '@app/play/questions/placeWager'
import type {SubmitFunction} from '@app/play/questions/useWageringSubmitFunction'
import {DismissableModal} from '@app/ui/DismissableModal'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {useIsFocused} from '@react-navigation/native'
import {
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react'
import {useOutcome} from './useOutcome'

/** So long the question for a rating may keep a player from the outcome. */
const LONGEST_RATING_WAIT = 3000

type WagerOrder = {
  wager: WagerRequest
  submitFunction: SubmitFunction
  onSubmitted: () => void
}

type Desk = {
  /** The stakes of wagers under way, in cents, by choice. */
  underWay: Readonly<Record<string, number>>
  place: (order: WagerOrder) => void
  /** Something is under way or has yet to be told. */
  isOccupied: boolean
}

const DeskContext = createContext<Desk>({
  underWay: {},
  place: () => {},
  isOccupied: false,
})

export const useWagerDesk = () => use(DeskContext)

/**
 * Takes the wagers of all lists, one after the other: the first one of a contest opens the
 * entry that the next one joins. The outcome is told here, since a question may have gone by
 * then, and its panel with it.
 */
export function WagerDesk({children}: {children: ReactNode}) {
  const [underWay, setUnderWay] = useState<Desk['underWay']>({})
  // Two presses may come before the screen is drawn again.
  const taken = useRef(new Set<string>())
  const last = useRef<Promise<unknown>>(Promise.resolve())
  const {message, isVisible, hasMore, close, tell, getShouldShowRateApp} =
    useOutcome()
  const isFocused = useIsFocused()

  const finish = useEffectEvent(
    async ({wager, onSubmitted}: WagerOrder, result: SubmissionResult) => {
      const [{choiceId, questionId}] = wager.selections
      const code = result.error?.errorCode
      if (code === failures.noEntry) {
        eventLogger.error({message: `submit ${code}: ${questionId}`})
      }
      const asksForRating = await inTime(
        getShouldShowRateApp().catch(() => false),
        LONGEST_RATING_WAIT,
        false,
      )
      taken.current.delete(choiceId)
      setUnderWay(({[choiceId]: _, ...others}) => others)
      tell(result, asksForRating)
      onSubmitted()
    },
  )

  const place = useCallback((order: WagerOrder) => {
    const {wager, submitFunction} = order
    const [{choiceId, amountRisked}] = wager.selections
    if (taken.current.has(choiceId)) return
    taken.current.add(choiceId)
    setUnderWay(stakes => ({...stakes, [choiceId]: amountRisked}))
    const placing = last.current
      .then(() => submitFunction(wager))
      .catch(() => ({error: {errorCode: failures.unconfirmed}}))
    last.current = placing
    start(placing.then(result => finish(order, result)))
  }, [])

  const isOccupied = hasMore || Object.keys(underWay).length > 0
  const desk = useMemo(
    () => ({underWay, place, isOccupied}),
    [underWay, place, isOccupied],
  )
  return (
    <DeskContext value={desk}>
      {children}
      <DismissableModal
        visible={isVisible && isFocused}
        content={message}
        onDismiss={() => message?.onDismissed ?? close}
      />
    </DeskContext>
  )
}
