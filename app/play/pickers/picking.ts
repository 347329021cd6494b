import type {Balance} from '@app/play/wager/stakes'
import {useProvided} from '@platform/values/useProvided'
import {createContext} from 'react'

/** What the pickers of one question list share. */
export type Picking = {
  balance: Balance
  /** At most one choice of the whole list is open. */
  selectedChoiceId: string | undefined
  setSelectedChoiceId: (
    next: (chosen: string | undefined) => string | undefined,
  ) => void
  /** Brings a row to the top of the list. */
  adjustScroll: (rowKey: string) => void
  /** What golfers are searched for, by question. */
  searches: Readonly<Record<string, string>>
  search: (questionId: string, text: string) => void
}

export const PickingContext = createContext<Picking | null>(null)

export const usePicking = () =>
  useProvided(PickingContext, 'A picker belongs in a question list')
