/*
 * Loads an entry's wagers page by page, each page complete with the entry, the questions and the
 * choices that its wagers refer to. The later requests wait for the earlier ones because they need
 * their ids: the wagers name the questions, and the questions name the choices. `usePages` calls
 * `loadPage` with a page number, and the last page decides whether another may follow.
 */
import {mayHaveMore} from '@app/ui/mayHaveMore'
import {usePages} from '@platform/reads/usePages'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {
  GolfChoice,
  GolfEntry,
  GolfQuestion,
  Wager,
} from '@services/shared/records'
import keyBy from 'lodash/keyBy'

export type ResultsPage = {
  entry: GolfEntry
  /** All that the page's wagers refer to, by id. */
  questions: Record<string, GolfQuestion>
  choices: Record<string, GolfChoice>
  wagers: Wager[]
  _metadata?: {hasMoreResults?: boolean}
}

const missing = (what: string) => new Error(`No ${what} of the entry came`)

async function loadPage(asked: {
  contestId: string
  entryId: string
  page: number
  count: number
}): Promise<ResultsPage> {
  const {contestId, entryId} = asked
  const contestManager = managers.get('contestManager')
  // The entry is read anew for each page, so the wagers come with scores that were read just
  // before them.
  const {entry} = await answered(
    managers.get('entriesManager').getEntry({entryId, contestId}),
  )
  // Throwing fails the whole page; otherwise it would arrive without the scores its rows depend
  // on.
  if (!entry) throw missing('record')

  const {wagers = [], _metadata} = await answered(
    managers.get('wagerManager').getWagersForEntry(asked),
  )
  // Without ids, those of the whole contest would come.
  if (wagers.length === 0) {
    // Even an empty page carries `_metadata`, which `hasMore` takes into account.
    return {entry, wagers, questions: {}, choices: {}, _metadata}
  }
  // Several wagers can be on one question: those on q1, q1 and q2 ask for q1 and q2.
  const questionIds = [...new Set(wagers.map(({questionId}) => questionId))]
  const {questions} = await answered(
    contestManager.getQuestions({contestId, questionIds}),
  )
  if (!questions) throw missing('questions')
  // Gathers all choices of the questions, not just the picked ones, because a row also names the
  // opponent.
  const choiceIds = new Set(questions.flatMap(({choiceIds: ids = []}) => ids))
  const {choices} = await answered(
    contestManager.getChoices({contestId, choiceIds: [...choiceIds]}),
  )
  if (!choices) throw missing('choices')
  return {
    entry,
    questions: keyBy(questions, '_id'),
    choices: keyBy(choices, '_id'),
    wagers,
    _metadata,
  }
}

/** The wagers of one entry, with all that is needed to show them. */
export function useMyResults({
  entryId,
  contestId,
  count,
}: {
  entryId: string
  contestId: string
  count: number
}) {
  return usePages({
    key:
      entryId && contestId
        ? ['golf', 'results', contestId, entryId]
        : undefined,
    ask: page => loadPage({entryId, contestId, page, count}),
    // Counts the wagers that came and not the rows made of them, so a page of dropped wagers still
    // counts with its full length.
    hasMore: last => mayHaveMore(last, {shown: last.wagers.length, count}),
  })
}
