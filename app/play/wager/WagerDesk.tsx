import {res} from '@app/constants/res'
import type {PlayView} from '@app/play/playViews'
import {placeWager} from '@app/play/questions/placeWager'
import {failures, type SubmissionResult} from '@app/play/questions/submitWager'
import {useFirstEvent} from '@app/play/questions/useFirstEvent'
import {store, useRedux} from '@app/store'
import {
  selectCurrentContestId,
  selectCurrentLeagueId,
  selectCurrentWageringType,
} from '@app/store/selectors'
import {beginWager, finishWager} from '@app/store/slices/ui'
import {DismissableModal} from '@app/ui/DismissableModal'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {useIsFocused} from '@react-navigation/native'
import type {Selection} from '@services/entries/EntriesService'
import {
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffectEvent,
  useMemo,
} from 'react'
import {useOutcome} from './useOutcome'

/** So long the question for a rating may keep a player from the outcome. */
const LONGEST_RATING_WAIT = 3000

type Desk = {
  /** The stakes of wagers under way, in cents, by choice. */
  underWay: Readonly<Record<string, number>>
  /** In the current league; tells when the outcome is known. */
  place: (selection: Selection, onSubmitted: () => void) => void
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
 * Takes the wagers of all lists. The outcome is told here, since a question may have gone by
 * then, and its panel with it.
 */
export function WagerDesk({
  playView,
  children,
}: {
  playView: PlayView
  children: ReactNode
}) {
  const underWay = useRedux(({ui}) => ui.underWay)
  const {message, isVisible, hasMore, tell, getShouldShowRateApp} = useOutcome()
  const isFocused = useIsFocused()
  const sendFirstEvent = useFirstEvent()

  const order = useEffectEvent((selection: Selection) => {
    const state = store.getState()
    return store.dispatch(
      placeWager(
        {
          contestId: selectCurrentContestId(state),
          leagueId: selectCurrentLeagueId(state) ?? '',
          type: selectCurrentWageringType(state),
          playView,
          selection,
        },
        () =>
          start(
            sendFirstEvent({
              appEvent: res.customAppEvents.placeFirstBet,
              storeType: res.eventStoreTypes.userObject,
            }),
          ),
      ),
    )
  })

  const finish = useEffectEvent(
    async (selection: Selection, result: SubmissionResult) => {
      const code = result.error?.errorCode
      if (code === failures.noEntry) {
        eventLogger.error({message: `submit ${code}: ${selection.questionId}`})
      }
      const asksForRating = await inTime(
        getShouldShowRateApp().catch(() => false),
        LONGEST_RATING_WAIT,
        false,
      )
      store.dispatch(finishWager(selection))
      tell(result, asksForRating)
    },
  )

  const place = useCallback<Desk['place']>((selection, onSubmitted) => {
    // Two presses may come before the screen is drawn again.
    if (selection.choiceId in store.getState().ui.underWay) return
    store.dispatch(beginWager(selection))
    start(async () => {
      const result = await order(selection).catch(() => ({
        error: {errorCode: failures.unconfirmed},
      }))
      // Nobody is told once the player has left.
      if (!result) return
      await finish(selection, result)
      onSubmitted()
    })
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
        onDismiss={() => () => message?.onDismissed()}
      />
    </DeskContext>
  )
}
