/*
 * Describes the wager block and the kind that is sent when a wager is created. The kind puts the
 * contest and entry blocks, defined elsewhere, before the wager itself and the client context
 * after it.
 */
import {defineBundle} from '../EventBundle'
import type {EventKind} from '../EventKind'
import {id, long, text} from '../fields'
import {ClientContextBundle} from './base'
import {ContestBundle, EntryBundle} from './contestBundles'

/**
 * One object serves all seven fields of the block, so changing its tags or pMark changes every one
 * of them.
 */
const expected = {tags: ['highlights', 'expected'], pMark: null}

/**
 * The odds are two separate fields, so 10/3 travels as 10 and 3 instead of a rounded 3.33.
 */
export const WagerBundle = defineBundle('wager', {
  id: id('Wager id', 'the wager’s id', expected),
  groupId: text(
    'Wager group id',
    'the id of the group that the wager belongs to',
    expected,
  ),
  questionId: id('Question id', 'the question that the wager is on', expected),
  choiceId: id('Choice id', 'the choice that the wager backs', expected),
  oddsNumerator: long(
    'Odds numerator',
    'the numerator of the wager’s odds',
    expected,
  ),
  oddsDenominator: long(
    'Odds denominator',
    'the denominator of the wager’s odds',
    expected,
  ),
  amount: long('Wager Amount', 'the number of units wagered', expected),
})

/**
 * Limited to pelto; another product has to be added to the list here before the kind names it.
 */
export const WagerCreatedA: EventKind = {
  docData: {
    title: 'Wager Created',
    description: 'A player has created a wager',
    generationTag: 'server',
    generationCriteria:
      'Sent by the contest service to the events endpoint when a player creates a wager',
    isActive: true,
  },
  products: ['pelto'],
  bundles: [ContestBundle, EntryBundle, WagerBundle, ClientContextBundle],
}
