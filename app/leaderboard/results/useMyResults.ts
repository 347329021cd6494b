import {mayHaveMore, usePagedLoad} from '@app/ui/usePagedLoad'
import {managers} from '@services/registry/managers'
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
  error?: undefined
}

const NO_PAGES: ResultsPage[] = []

const refused = (what: string) => new Error(`No ${what} of the entry came`)

async function loadPage(asked: {
  contestId: string
  entryId: string
  page: number
  count: number
}): Promise<ResultsPage> {
  const {contestId, entryId} = asked
  const contestManager = managers.get('contestManager')
  const {entry} = await managers
    .get('entriesManager')
    .getEntry({entryId, contestId})
  if (!entry) throw refused('record')

  const answer = await managers.get('wagerManager').getWagersForEntry(asked)
  if (answer.error) throw refused('wagers')
  const {wagers = [], _metadata} = answer
  // Without ids, those of the whole contest would come.
  if (wagers.length === 0) {
    return {entry, wagers, questions: {}, choices: {}, _metadata}
  }
  const questionIds = [...new Set(wagers.map(({questionId}) => questionId))]
  const {questions} = await contestManager.getQuestions({
    contestId,
    questionIds,
  })
  if (!questions) throw refused('questions')
  const choiceIds = new Set(questions.flatMap(({choiceIds: ids = []}) => ids))
  const {choices} = await contestManager.getChoices({
    contestId,
    choiceIds: [...choiceIds],
  })
  if (!choices) throw refused('choices')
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
  const {rows: pages, ...list} = usePagedLoad({
    subject: entryId && contestId ? `${contestId}/${entryId}` : undefined,
    none: NO_PAGES,
    load: page => loadPage({entryId, contestId, page, count}),
    merge: (held, page) => [...held, page],
    mayLoadMore: (_, last) =>
      mayHaveMore(last, {shown: last.wagers.length, count}),
  })
  return {pages, ...list}
}
