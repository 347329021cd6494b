import type {Picking} from '@app/play/pickers/picking'
import type {PlayView, WageringType} from '@app/play/playViews'
import {useGolfSelected, useRedux} from '@app/store'
import {
  selectCurrentContestId,
  selectWageringFields,
} from '@app/store/selectors'
import type {ListHandle} from '@platform/list'
import {useCallback, useMemo, useRef, useState} from 'react'
import type {QuestionRow} from './listRows'
import {useWageringSubmitFunction} from './useWageringSubmitFunction'

/** What the pickers of one list share. */
export function usePickingState(type: WageringType, playView: PlayView) {
  const contestId = useRedux(selectCurrentContestId)
  const {balance} = useGolfSelected(selectWageringFields, type)
  const {submitFunction} = useWageringSubmitFunction(type, playView)
  const [selectedChoiceId, setSelectedChoiceId] = useState<string>()
  const [searches, setSearches] = useState<Picking['searches']>({})
  const list = useRef<ListHandle>(null)
  const rows = useRef<readonly QuestionRow[]>([])

  const search = useCallback(
    (questionId: string, text: string) =>
      setSearches(texts => ({...texts, [questionId]: text})),
    [],
  )
  const adjustScroll = useCallback((rowKey: string) => {
    const row = rows.current.findIndex(({key}) => key === rowKey)
    if (row >= 0) list.current?.scrollToRow(row)
  }, [])

  const picking = useMemo<Picking>(
    () => ({
      contestId,
      balance,
      submitFunction,
      selectedChoiceId,
      setSelectedChoiceId,
      adjustScroll,
      searches,
      search,
    }),
    [
      contestId,
      balance,
      submitFunction,
      selectedChoiceId,
      adjustScroll,
      searches,
      search,
    ],
  )
  return {picking, list, rows}
}
