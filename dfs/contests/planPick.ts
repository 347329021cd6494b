import {SportdataSelections} from '@dfs/enums/questions'
import type {PickEmRecord} from '@dfs/store/slices/pickEm'

export type PickPlan =
  | {kind: 'remove'}
  | {kind: 'refuse'; reason: 'maxMultiplierReached' | 'maxLegs'}
  | {
      kind: 'add'
      /** The questions that give way, one for each key that they held. */
      swapped: string[]
      isPromoSwap: boolean
    }

/** What a press on a choice does to the picks. */
export function planPick(
  picks: Pick<
    PickEmRecord,
    'selections' | 'sportDataSelections' | 'prizeData' | 'prizeType'
  >,
  pressed: {
    questionId: string
    choiceId: string
    /** What only one pick may claim: a player in a game, a promotion, a team. */
    keys: readonly string[]
  },
  maxLegs: number,
): PickPlan {
  const {questionId, choiceId, keys} = pressed
  const {selections = {}, sportDataSelections: holders = {}} = picks
  const current = selections[questionId]
  if (current === choiceId) return {kind: 'remove'}

  if (!current) {
    const quote = picks.prizeData?.[picks.prizeType ?? 'default']
    if (quote?.exceededMaxMultiplier) {
      return {kind: 'refuse', reason: 'maxMultiplierReached'}
    }
    if (Object.keys(selections).length >= maxLegs) {
      return {kind: 'refuse', reason: 'maxLegs'}
    }
  }

  const taken = keys.filter(
    key => !!holders[key] && holders[key] !== questionId,
  )
  return {
    kind: 'add',
    swapped: taken.flatMap(key => holders[key] ?? []),
    isPromoSwap: taken.includes(SportdataSelections.promoQuestion),
  }
}
