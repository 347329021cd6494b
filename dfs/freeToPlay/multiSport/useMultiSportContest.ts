import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import type {MultiSportContest} from '@dfs/services/clientBackend/documents/freeContests'
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {useGetPickEmContest} from '@dfs/useCases/contests/useGetPickEmContest'
import {useSubmitFTPEntry} from '@dfs/useCases/entries/useSubmitFTPEntry'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {keyboard} from '@platform/keyboard'
import {useButtonPressed, useNavigation} from '@platform/navigation'
import {useKept} from '@platform/visit/useKept'
import {useState} from 'react'
import {type FreeContestProps, useFreeContest} from '../useFreeContest'
import {useSaveEntry} from '../useSaveEntry'
import {
  type Answer,
  type Answers,
  makeSteps,
  nextOpen,
  withAnswer,
} from './steps'

export const BACK_BUTTON = 'multiSportBack'

/** The second tap of two would answer the question that has come in between. */
const DOUBLE_TAP = 350

const answersOf = (entry: FantasyEntry | null): Answers | undefined =>
  entry?.multiSportSelections &&
  Object.fromEntries(
    entry.multiSportSelections.flatMap(({questionId, selection}) =>
      questionId && selection ? [[questionId, selection as Answer]] : [],
    ),
  )

export function useMultiSportContest(props: FreeContestProps) {
  const {contestId} = props
  const [answers, setAnswers] = useKept<Answers>(`answers of ${contestId}`, {})
  const [hasChanged, setHasChanged] = useKept(`changes of ${contestId}`, false)
  /** The one after the last question is the summary. */
  const [page, setPage] = useKept(`page of ${contestId}`, 0)
  const [isEditing, setIsEditing] = useState(false)

  const startFrom = ({questions}: MultiSportContest) => {
    const entry = selectContestEntry(props)(store.getState())
    const entered = answersOf(entry)
    setIsEditing(!!entered)
    if (!entered || hasChanged) return
    setAnswers(entered)
    setPage(questions.length)
  }
  const {fetchMultiSportContest} = useGetPickEmContest(props)
  const {contest, entry, hasFailed, reload, findEntry} = useFreeContest({
    ...props,
    fetchContest: fetchMultiSportContest,
    onLoaded: startFrom,
  })
  const {submitEntry, editMultiSportEntry} = useSubmitFTPEntry()
  const {isSaving, save} = useSaveEntry('multiSport')
  const confirmLeaving = useLeaving(hasChanged)
  useButtonPressed(buttonId => {
    if (buttonId === BACK_BUTTON && !isSaving) confirmLeaving()
  })

  const steps = contest ? makeSteps(contest, answers) : []
  const isSummary = page === steps.length
  const moveOn = (skip?: number) => {
    const next = nextOpen(steps, skip)
    if (next >= 0) setPage(next)
  }

  const choose = usePressGuard(DOUBLE_TAP)
  const setAnswer = (questionId: string, answer: Answer, index: number) => {
    const keep = () => {
      setHasChanged(true)
      setAnswers(before => withAnswer(before, questionId, answer))
    }
    if (!answer.choiceId) {
      keep()
      return
    }
    choose(() => {
      keep()
      moveOn(index)
    })
  }

  const goTo = (index: number) => {
    keyboard.dismiss()
    setPage(index)
  }

  const showSummary = () => {
    if (nextOpen(steps) < 0) {
      setPage(steps.length)
      return
    }
    showNagAlert({type: 'info', i18nKey: 'multiSport.missingAnswers'})
    moveOn()
  }

  const submit = () => {
    if (!contest) return
    const selections = answers
    save(
      isEditing && entry
        ? {
            isEditing: true,
            send: () => editMultiSportEntry({entry, selections}),
          }
        : {
            isEditing: false,
            send: () => submitEntry({contestId: contest._id, selections}),
            // It may have been entered all the same, and is changed from then on.
            onFailure: async () => {
              await findEntry().catch(() => {})
              setIsEditing(!!selectContestEntry(props)(store.getState()))
            },
          },
    )
  }

  return {
    contest,
    answers,
    steps,
    page,
    isSummary,
    isEditing,
    isSaving,
    isComplete: steps.length > 0 && nextOpen(steps) < 0,
    hasFailed,
    reload,
    setAnswer,
    goTo,
    showSummary,
    submit,
    /** A number is done when its field is left, unless the player went elsewhere. */
    finishNumber: (index: number) => {
      if (index === page) moveOn(index)
    },
  }
}

/** Asks before changed answers are lost. */
function useLeaving(hasChanged: boolean): () => void {
  const {pop} = useNavigation()
  const once = usePressGuard(500)
  const leave = () => start(pop())
  return () =>
    once(() => {
      if (!hasChanged) {
        leave()
        return
      }
      showPopup({
        title: {i18nKey: 'multiSport.savedPicks'},
        content: {i18nKey: 'multiSport.confirmPicks'},
        buttonAlignment: 'horizontal',
        buttons: [
          {
            type: 'secondary',
            text: {i18nKey: 'multiSport.abandonPicks'},
            onPress: leave,
          },
          {type: 'primary', text: {i18nKey: 'multiSport.returnToPicks'}},
        ],
      })
    })
}
