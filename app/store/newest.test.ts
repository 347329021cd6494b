/*
 * Checks which answer wins, field by field, when readings overlap and news is told in between.
 * What counts is when a reading was asked, not when it was answered.
 */
import {newestOf} from './newest'

type Score = {_id: string; pass?: number; status?: string; title?: string}

function reading(scores: ReturnType<typeof newestOf<Score>>) {
  let answer = (_: Score) => {}
  const asked = new Promise<Score>(resolve => {
    answer = resolve
  })
  // The reading starts here, while its answer waits until the test calls answer, so the tests can
  // settle readings in any order.
  return {answer, read: scores.read(async () => [await asked])}
}

test('an older answer keeps only what nothing newer has told', async () => {
  const scores = newestOf<Score>()
  const first = reading(scores)
  const second = reading(scores)
  second.answer({_id: 'a', pass: 2})
  expect(await second.read).toEqual([{_id: 'a', pass: 2}])
  scores.tell('a', {status: 'resolved'})
  first.answer({_id: 'a', pass: 1, status: 'available', title: 'Putt'})
  // Pass 2 comes from the later reading and 'resolved' from the news; only the title is new.
  expect(await first.read).toEqual([
    {_id: 'a', pass: 2, status: 'resolved', title: 'Putt'},
  ])
})

test('a question that follows the news has the last word', async () => {
  const scores = newestOf<Score>()
  const early = reading(scores)
  scores.tell('a', {status: 'locked'})
  const late = reading(scores)
  late.answer({_id: 'a', status: 'available'})
  expect(await late.read).toEqual([{_id: 'a', status: 'available'}])
  // Asked before the news, so 'created' can't replace 'available'.
  early.answer({_id: 'a', status: 'created'})
  expect(await early.read).toEqual([{_id: 'a', status: 'available'}])
})
