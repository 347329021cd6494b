/*
 * Brings the game data stored with each pick up to date from freshly loaded sections, going from
 * the picks to the groups that hold their questions.
 */
import type {LeagueSection} from '@dfs/services/clientBackend/multiLine'
import {batch, store} from '@dfs/store'
import {picksOf} from '@dfs/store/selectors/picks'
import {addSelection, type ContestView} from '@dfs/store/slices/pickEm'
import isEqual from 'fast-deep-equal'
import pick from 'lodash/pick'
import {isPlayerSection} from './multiLine/section/sectionRows'

/**
 * Only these keys are taken over from a group.
 */
const GAME = ['gameInfo', 'timeInfo', 'lockTime'] as const

/** A game may be put off after it was picked. What was picked of it stays as it was. */
export function renewPicks(
  contest: ContestView,
  sections: readonly LeagueSection[] = [],
): void {
  const {selections = {}, selectionsData = {}} =
    picksOf(store.getState(), contest) ?? {}
  const groups = sections.flatMap(({qG}) => qG ?? [])
  batch(() => {
    for (const [questionId, choiceId] of Object.entries(selections)) {
      const picked = selectionsData[questionId]
      const group = groups.find(({q}) => q?.some(({_id}) => _id === questionId))
      // A pick whose question is in none of the sections stays untouched, as does one that isn't
      // of a player section.
      if (!group || !isPlayerSection(picked)) continue
      // A key that the group lacks keeps its picked value, because pick leaves it out of the copy.
      const selectionData = {...picked, ...pick(group, GAME)}
      if (isEqual(selectionData, picked)) continue
      store.dispatch(
        addSelection({...contest, questionId, choiceId, selectionData}),
      )
    }
  })
}
