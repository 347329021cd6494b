/*
 * Holds the state that the pickers of one list have in common: the balance, the selected choice
 * and the search texts. A search changes the texts, the texts change the rows, and the rows decide
 * where a scroll goes.
 */
import type {Picking} from '@app/play/pickers/picking'
import type {PlayView, WageringType} from '@app/play/playViews'
import {useKeptChoice} from '@app/play/wager/useKeptChoice'
import {useEntry} from '@app/store/known/entry'
import {UNKNOWN} from '@app/store/known/unknown'
import type {ListHandle} from '@platform/list'
import type {GolfQuestion} from '@services/shared/records'
import {useCallback, useMemo, useRef, useState} from 'react'
import {listRows} from './listRows'

/** A list's rows, and what their pickers share. */
export function usePickingState({
  playView,
  questions,
  type,
}: {
  playView: PlayView
  questions: readonly GolfQuestion[]
  type: WageringType
}) {
  const entry = useEntry({type})
  // UNKNOWN is passed on as it is, so that pickers can tell it from an amount.
  const balance = entry === UNKNOWN ? entry : entry.balance
  const [selectedChoiceId, setSelectedChoiceId] = useKeptChoice(playView)
  const [searches, setSearches] = useState<Picking['searches']>({})
  const list = useRef<ListHandle>(null)
  const rows = useMemo(
    () => listRows(questions, searches),
    [questions, searches],
  )

  // Builds on the latest texts, so searches in two questions shortly after each other are both
  // kept.
  const search = useCallback(
    (questionId: string, text: string) =>
      setSearches(texts => ({...texts, [questionId]: text})),
    [],
  )
  const adjustScroll = useCallback(
    (rowKey: string) => {
      // The index is looked up at each call because a search can shift the rows. A key that is
      // gone gives -1, and the list stays put.
      const row = rows.findIndex(({key}) => key === rowKey)
      if (row >= 0) list.current?.scrollToRow(row)
    },
    [rows],
  )

  const picking = useMemo<Picking>(
    () => ({
      balance,
      selectedChoiceId,
      setSelectedChoiceId,
      adjustScroll,
      searches,
      search,
    }),
    [
      balance,
      selectedChoiceId,
      setSelectedChoiceId,
      adjustScroll,
      searches,
      search,
    ],
  )
  return {picking, list, rows}
}
