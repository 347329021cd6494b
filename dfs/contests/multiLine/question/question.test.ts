/*
 * Checks which line and title a question shows, what a pick claims and when a question is blocked.
 * The shared question has lines at 18.5, 20.5 and 22.5, with pci 1 pointing at the middle one. The
 * functions and the selector are called directly on small objects, without a store or a rendered
 * component.
 */
import type {CompactChoice} from '@dfs/services/clientBackend/multiLine'
import type {PickEmRecord} from '@dfs/store/slices/pickEm'
import {sameValue} from '@platform/store/sameValue'
import {isBlocked, shownLine, sportdataKeysOf} from './question'
import {selectShownLine} from './selectPick'

/**
 * Every choice is an 'over' that pays 2, since these tests tell choices apart by id alone.
 */
const line = (l: number, ...ids: string[]) => ({
  l,
  c: ids.map((id): CompactChoice => [id, 'over', 2]),
})
const question = {
  _id: 'q1',
  qT: {k: ['title'], o: {line: 20.5, statText: 'points'}},
  c: [line(18.5, 'low'), line(20.5, 'over', 'under'), line(22.5, 'high')],
  pci: 1,
}
const section = {gameId: 'g', playerId: 'p', teamId: 't'}

test.each([
  ['the current line', question, undefined, 20.5, 20.5],
  ['the picked one', question, 'high', 22.5, 22.5],
  [
    'the first when the current has gone',
    {...question, pci: 7},
    '',
    18.5,
    20.5,
  ],
])('%s is shown', (_, asked, picked, value, titled) => {
  // With pci 7 there is no such line, so the first, 18.5, is shown, while the title keeps the 20.5
  // it came with.
  const shown = shownLine(asked, picked)
  expect(shown.line?.l).toBe(value)
  expect(shown.value).toBe(titled)
})

test('only a pick on another line changes the title and the line', () => {
  const contest = {contestId: 'c', contestRenderType: 'multiLine'} as const
  // Picks are stored under contest id and render type joined, here 'c:multiLine'. The cast stands
  // in for the rest of the state.
  const shownWith = (q1: string) =>
    selectShownLine({...contest, question, isPickShown: true})({
      pickEm: {'c:multiLine': {selections: {q1}}},
    } as never)
  expect(sameValue(shownWith('under'), shownWith(''))).toBe(true)
  expect(shownWith('high')).toEqual({line: question.c[2], value: 22.5})
})

test('a question without lines has a title all the same', () => {
  // The pick 'high' finds no line here, so the value falls back to the 20.5 in the title's
  // options.
  const shown = shownLine({...question, c: []}, 'high')
  expect(shown).toEqual({line: undefined, value: 20.5})
})

test('a pick claims its player, the one promotion, and on the wheel its team', () => {
  const promo = {...question, isPromo: true}
  const keys = (contestRenderType: 'multiLine' | 'wheels') =>
    sportdataKeysOf(section, promo, {contestRenderType})
  // The player's key includes the game, so the same player in another game is a different claim.
  // Only the wheel adds the team.
  expect(keys('multiLine')).toEqual(['g:p', 'promoQuestion'])
  expect(keys('wheels')).toEqual(['g:p', 'promoQuestion', 't'])
})

const keys = ['g:p', 'promoQuestion', 't']
test.each<[string, PickEmRecord, number, boolean]>([
  ['nothing is picked', {}, 1, false],
  ['the player is in another pick', holding({'g:p': 'q2'}), 1, true],
  ['another promotion is picked', holding({promoQuestion: 'q2'}), 1, true],
  ['the team is in another pick', holding({t: 'q2'}), 1, true],
  ['this line is picked', holding({'g:p': 'q1'}, 'under'), 1, false],
  ['another line of it is picked', holding({'g:p': 'q1'}, 'under'), 0, true],
])('when %s', (_, picks, index, isDimmed) => {
  // Index 1 is the 20.5 line, which has 'under' among its choices; index 0 is 18.5, so the same
  // pick blocks it even though the player is claimed by q1 itself.
  const asked = {question, keys, line: question.c[index]}
  expect(isBlocked(picks, asked)).toBe(isDimmed)
})

function holding(
  sportDataSelections: Record<string, string>,
  choiceId?: string,
): PickEmRecord {
  // Without a choiceId q1 has no pick, and the claims belong to q2, another question.
  return {sportDataSelections, selections: choiceId ? {q1: choiceId} : {}}
}
