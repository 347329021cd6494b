/*
 * Checks merging, sorting and paging of wagers in a short text form, where "a1" is a wager on
 * question a. Maps are built from text by way of addGroupings and turned back into text for
 * comparing, so the merge cases lean on addGroupings too.
 */
import type {Wager} from '@services/shared/records'
import {
  addGroupings,
  getSortedQuestionIds,
  mergeWagerData,
  type WagersByQuestion,
  wagersOn,
} from './wagersByQuestion'

const wager = (name: string): Wager => {
  // Destructuring a string takes its first character, so a question's name has to be a single
  // letter.
  const [questionId = ''] = name
  return {_id: name, questionId, choiceId: 'c', amountRisked: 100}
}
/**
 * Splitting an empty text gives one empty name; without the filter "nothing new" would bring a
 * wager.
 */
const wagers = (names: string) => names.split(' ').filter(Boolean).map(wager)

/** "a: a1 a2 +" is question a with two wagers, and more of them elsewhere. */
const asText = (map: WagersByQuestion) =>
  Object.entries(map).map(([id, question]) => {
    const names = question.wagers.map(({_id}) => _id).join(' ')
    return `${id}: ${names}${question.hasMoreWagers ? ' +' : ''}`
  })

const scored = (text: string): WagersByQuestion =>
  addGroupings(
    {},
    text.split(', ').map(names => ({
      questionId: names[0] ?? '',
      topWagers: wagers(names),
    })),
  )

// The columns are the title, the scored wagers, the recent ones and the result. A card is cut to
// three only when a wager is added, so four scored ones stay four. With b1 to b4 placed in turn,
// b4 pushes b1 out and sets the plus.
test.each([
  ['nothing new', 'a1 a2 a3 a4, b1', '', ['a: a1 a2 a3 a4', 'b: b1']],
  ['one on a full card', 'a1 a2 a3', 'a9', ['a: a9 a1 a2 +']],
  ['one on a card with room', 'a1 a2', 'a9', ['a: a9 a1 a2']],
  ['four on a new question', 'a1', 'b1 b2 b3 b4', ['a: a1', 'b: b4 b3 b2 +']],
  ['one that is scored already', 'a1 a2', 'a2', ['a: a1 a2']],
])('%s', (_, old, recent, expected) => {
  const merging = {
    initWagerData: wagers(recent),
    wagersByQuestionId: scored(old),
  }
  expect(asText(mergeWagerData(merging))).toEqual(expected)
})

test('all wagers on a question begin with the newest, each of them once', () => {
  // b1 is on another question and a2 is scored already, which leaves a3 and a4 to be turned round.
  const all = wagersOn('a', {
    initWagerData: wagers('a2 b1 a3 a4'),
    scored: wagers('a1 a2'),
  })
  expect(all).toEqual(wagers('a4 a3 a1 a2'))
})

test('questions with new wagers come first', () => {
  expect(
    getSortedQuestionIds({
      initWagerData: wagers('c1 b1 c2'),
      wagersByQuestionId: scored('a1, b2, d1'),
    }),
  ).toEqual(['c', 'b', 'a', 'd'])
})

test('a later page adds to its questions, and a newer copy takes the old one’s place', () => {
  const first = scored('a1 a2, b1')
  const settled: Wager = {...wager('a1'), wagerScore: {wagerResult: 'won'}}
  const all = addGroupings(first, [
    {questionId: 'a', topWagers: [settled, wager('a3')], hasMoreWagers: true},
    {questionId: 'c', topWagers: [wager('c1')]},
  ])
  // Question a has no plus although its second page says there are more: what the first page said
  // is kept.
  expect(asText(all)).toEqual(['a: a1 a2 a3', 'b: b1', 'c: c1'])
  expect(all.a?.wagers[0]).toBe(settled)
  expect(asText(first)).toEqual(['a: a1 a2', 'b: b1'])
})
