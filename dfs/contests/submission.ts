/*
 * Plain mappings from stored picks and thresholds to new objects; the input is never changed.
 */
import {isDefined} from '@platform/values/isDefined'
import mapValues from 'lodash/mapValues'

/** The shapes in which an entry's picks travel to the server. */

export function formatSelections<Choice extends string | undefined>(
  selections: Record<string, Choice>,
): Record<string, {choiceId: Choice}> {
  // So {a: 'over'} becomes {a: {choiceId: 'over'}}.
  return mapValues(selections, choiceId => ({choiceId}))
}

type StoredQuestion = {choice?: {_id?: string}}

export function getSquadSelectionIds(
  selections: Record<string, StoredQuestion | undefined>,
): Record<string, string | undefined> {
  // A question without a choice keeps its key, with undefined as the value.
  return mapValues(selections, question => question?.choice?._id)
}

export type Threshold = {
  tier: number
  multiplier: number
  start: number
  end?: number
}

/** The highest threshold has no end. */
export function formatThresholds(thresholds: readonly Threshold[]) {
  // Without an end the key is missing altogether, rather than present with undefined: spreading
  // false adds nothing.
  return thresholds.map(({tier, multiplier, start, end}) => ({
    tier,
    multiplier,
    start,
    ...(isDefined(end) && {end}),
  }))
}
