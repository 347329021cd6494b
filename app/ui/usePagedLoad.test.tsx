/*
 * Runs the paging hook against a server whose answers the test releases one by one, in whatever
 * order it likes. Each request is recorded as subject, version and page, so "a/2/1" is page 1 of
 * version 2 of "a". The tests compare these records as well as the rows, since a request too many
 * or too few may not show in the rows.
 */
import {act, renderHook} from '@testing-library/react-native'
import {mayHaveMore, usePagedLoad} from './usePagedLoad'

type Page = {ids?: string[]; error?: object}

const COUNT = 2

/** Answers by hand, so that answers can overtake each other. */
function makeServer() {
  // Requests stay here after their answer, so a place in the list is the request's number from the
  // start of the test, counted from 0.
  const waiting: {asked: string; answer: (page: Page) => Promise<void>}[] = []
  const load = (asked: string) =>
    new Promise<Page>((resolve, reject) => {
      waiting.push({
        asked,
        // A page with ids or an error arrives as an answer, while an empty `{}` rejects like a
        // lost request. The hook must treat an error and a rejection alike.
        answer: page =>
          act(async () => (page.ids || page.error ? resolve(page) : reject())),
      })
    })
  return {load, waiting, asked: () => waiting.map(({asked}) => asked)}
}

type Given = {subject: string | undefined; version?: number; renews?: boolean}

async function listOf(first: Given) {
  const server = makeServer()
  const none: string[] = []
  const {result, rerender} = await renderHook(
    ({subject, version, renews}: Given) =>
      usePagedLoad<Page, string[]>({
        subject,
        version,
        renewsPages: renews,
        none,
        load: page => server.load(`${subject}/${version ?? 0}/${page}`),
        // The set drops ids that are there already and keeps the place of the first one.
        merge: (rows, {ids = []}) => [...new Set([...rows, ...ids])],
        mayLoadMore: rows => rows.length >= COUNT,
      }),
    {initialProps: first},
  )
  // A place that was never asked for is passed over without an error.
  const answer = (place: number, page: Page) =>
    server.waiting[place]?.answer(page)
  return {
    result,
    rerender,
    answer,
    asked: server.asked,
    loadMore: () => act(async () => result.current.loadMore()),
  }
}

test('pages follow each other, and one that was refused is asked for again', async () => {
  const {result, answer, asked, loadMore} = await listOf({subject: 'a'})
  expect(result.current).toMatchObject({isLoading: true, rows: []})
  await answer(0, {ids: ['1', '2']})
  expect(result.current).toMatchObject({isLoading: false, rows: ['1', '2']})

  await loadMore()
  // The second call finds the hook busy and asks nothing, so page 2 is recorded once here and once
  // more after the refusal.
  await loadMore()
  expect(result.current.isPaging).toBe(true)
  await answer(1, {error: {}})
  expect(result.current).toMatchObject({hasFailed: true, rows: ['1', '2']})
  await loadMore()
  await answer(2, {ids: ['3']})
  expect(result.current).toMatchObject({
    hasFailed: false,
    isPaging: false,
    rows: ['1', '2', '3'],
  })
  expect(asked()).toEqual(['a/0/1', 'a/0/2', 'a/0/2'])
})

// Page 2 of "a" is still open when "b" is asked for. Its answer must neither add rows nor end the
// loading of "b", and the rows of "a" stay until "b" has its first page.
test('a late answer of the former subject changes nothing', async () => {
  const {result, rerender, answer, loadMore} = await listOf({subject: 'a'})
  await answer(0, {ids: ['1', '2']})
  await loadMore()
  await rerender({subject: 'b'})
  expect(result.current).toMatchObject({isLoading: true, rows: ['1', '2']})
  await answer(1, {ids: ['3', '4']})
  expect(result.current.rows).toEqual(['1', '2'])
  await answer(2, {ids: ['5']})
  expect(result.current).toMatchObject({isLoading: false, rows: ['5']})

  await rerender({subject: 'c'})
  await answer(3, {})
  // The rows of "b" go when "c" fails, as they would otherwise stand under the wrong subject.
  expect(result.current).toMatchObject({hasFailed: true, rows: []})
  await rerender({subject: undefined})
  // Without a subject the failure of "c" is no longer reported, since it belongs to a subject that
  // isn't asked for.
  expect(result.current).toMatchObject({hasFailed: false, isLoading: false})
})

test('an end that is reached while the rows are renewed counts afterwards', async () => {
  const {result, rerender, answer, asked, loadMore} = await listOf({
    subject: 'a',
  })
  await answer(0, {ids: ['1', '2']})
  await rerender({subject: 'a', version: 2})
  // While page 1 is being renewed this call is only remembered. Request 2, "a/2/2", follows by
  // itself once request 1 is answered.
  await loadMore()
  await answer(1, {ids: ['3', '4']})
  expect(asked().slice(2)).toEqual(['a/2/2'])

  // The page that a newer version has overtaken is still wanted.
  await rerender({subject: 'a', version: 3})
  // Request 2 is left open on purpose. Version 3 asks for page 1 as request 3, and its answer sets
  // off page 2 as request 4. That one fails, so `retry` asks for page 2 again and not for page 1.
  await answer(3, {ids: ['5', '6']})
  await answer(4, {error: {}})
  await act(async () => result.current.retry())
  expect(asked().slice(3)).toEqual(['a/3/1', 'a/3/2', 'a/3/2'])
  expect(result.current.rows).toEqual(['5', '6'])
})

// Two pages are held when version 2 comes. Starting over asks for page 1 alone and replaces the
// rows. Renewing asks for both pages and merges them into "1", "2", "3", so only "9" is new, at
// the end.
test.each([
  ['starts over', false, ['1', '9'], ['a/2/1']],
  ['renews all pages', true, ['1', '2', '3', '9'], ['a/2/1', 'a/2/2']],
])('a newer version %s', async (_, renews, rows, lastAsked) => {
  const {result, rerender, answer, asked, loadMore} = await listOf({
    subject: 'a',
    renews,
  })
  await answer(0, {ids: ['1', '2']})
  await loadMore()
  await answer(1, {ids: ['3']})
  await rerender({subject: 'a', version: 2, renews})
  expect(result.current).toMatchObject({isLoading: false, isReloading: true})
  await answer(2, {ids: ['1', '9']})
  // Only the renewing case has a request at place 3; in the other this does nothing.
  await answer(3, {ids: ['3']})
  expect(result.current.rows).toEqual(rows)
  expect(asked().slice(2)).toEqual(lastAsked)
})

// The length decides as well as the flag: 9 rows of 10 end the list although the answer says there
// is more.
test.each([
  ['a full page, and nothing said', undefined, 10, true],
  ['a full page, and more', true, 10, true],
  ['a full page, and no more', false, 10, false],
  ['fewer rows than a page', true, 9, false],
])('%s', (_, hasMoreResults, shown, hasMore) => {
  const answer = {_metadata: {hasMoreResults}}
  expect(mayHaveMore(answer, {shown, count: 10})).toBe(hasMore)
})
