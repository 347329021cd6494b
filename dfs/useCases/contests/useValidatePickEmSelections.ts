import {checkPicks} from '@dfs/contests/pickValidity'
import {removePick} from '@dfs/contests/removePick'
import {tellDroppedPicks} from '@dfs/contests/tellDroppedPicks'
import {ContestRenderTypes, ContestViews} from '@dfs/enums/contests'
import {batch, store} from '@dfs/store'
import type {FantasyChoice} from '@dfs/store/records'
import {
  selectContestData,
  selectPickEmChoiceMultipliers,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {addChoiceMultipliers, type ContestView} from '@dfs/store/slices/pickEm'
import {useLatest} from '@platform/async/latest'
import type {RealtimeEventPayload} from '@platform/liveEvents/events'
import {sameValue} from '@platform/store/sameValue'
import pickBy from 'lodash/pickBy'
import {useCallback, useState} from 'react'
import {useContestService} from '../useService'
import {isChoiceInvalid, isWheelsChoiceInvalid} from './choiceValidity'

const isWheel = ({contestRenderType}: ContestView) =>
  contestRenderType === ContestRenderTypes.wheels

/** The choices that can't be played in this contest. */
function invalidityOf(contest: ContestView) {
  if (!isWheel(contest)) return isChoiceInvalid
  const {minimumChoiceProbability = 0.451, maximumChoiceProbability = 0.56251} =
    selectContestData(contest)(store.getState())?.wheelsConfig ?? {}
  return (choice: FantasyChoice) =>
    isWheelsChoiceInvalid({
      choice,
      minimumChoiceProbability,
      maximumChoiceProbability,
    })
}

function isInView({contestRenderType}: ContestView): boolean {
  const {viewingPickEmLobby, viewingWheel} = store.getState().ui
  return contestRenderType === ContestRenderTypes.multiLine
    ? !!viewingPickEmLobby
    : !viewingWheel
}

/** Takes back the picks that can't be played any more. */
export function useValidatePickEmSelections({
  contestId,
  contestRenderType,
}: ContestView) {
  const contestService = useContestService()
  const latest = useLatest()
  const [loading, setLoading] = useState(false)

  /** Resolves to how many went. */
  const validateSelections = useCallback(async (): Promise<number> => {
    const contest = {contestId, contestRenderType}
    const picksNow = () =>
      selectPickEmSelections(contest)(store.getState()) ?? {}
    const asked = picksNow()
    const questionIds = Object.keys(asked)
    if (questionIds.length === 0) return 0

    setLoading(true)
    try {
      const answer = await latest(async () => {
        const {questions} = await contestService.getQuestions({
          contestId,
          questionIds,
          view: ContestViews.statusOnly,
        })
        const {choices} = await contestService.getChoices({
          contestId,
          choiceIds: Object.values(asked),
          view: ContestViews.multiLine,
        })
        return {questions, choices}
      })
      if (!answer) return 0
      // What the player has changed meanwhile wasn't asked about.
      const picks = picksNow()
      const same = pickBy(asked, (choiceId, id) => picks[id] === choiceId)
      const {dropped, multipliers} = checkPicks(
        same,
        answer,
        invalidityOf(contest),
      )
      batch(() => {
        for (const questionId of dropped) removePick(contest, questionId)
        const known = selectPickEmChoiceMultipliers(contest)(store.getState())
        if (!sameValue(known, {...known, ...multipliers})) {
          store.dispatch(addChoiceMultipliers({...contest, multipliers}))
        }
      })
      if (dropped.length > 0 && isInView(contest)) {
        tellDroppedPicks('pickSelection.errors', dropped.length)
      }
      return dropped.length
    } catch {
      // The server checks the picks of an entry once more.
      return 0
    } finally {
      setLoading(false)
    }
  }, [contestService, latest, contestId, contestRenderType])

  const checkQuestionsAgainstSSE = useCallback(
    async (event: RealtimeEventPayload): Promise<void> => {
      const contest = {contestId, contestRenderType}
      const picks = selectPickEmSelections(contest)(store.getState())
      if (event.contestId !== contestId) return
      if (picks?.[event.questionId ?? '']) await validateSelections()
    },
    [contestId, contestRenderType, validateSelections],
  )

  return {validateSelections, checkQuestionsAgainstSSE, loading}
}
