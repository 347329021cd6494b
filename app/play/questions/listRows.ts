import {getPlayerInfo} from '@app/play/pickers/getPlayerInfo'
import {searchTerm} from '@platform/search/searchTerm'
import type {GolfChoice, GolfQuestion} from '@services/shared/records'

/** Golfers are rows of their own: a field has some 150, and a phone draws only those in sight. */
export type QuestionRow = {
  key: string
  question: GolfQuestion
  /** The question's place in the list. */
  index: number
} & (
  | {kind: 'search' | 'nobody' | 'matchup' | 'generic'}
  | {kind: 'golfer'; choice: GolfChoice}
)

const KINDS = {
  eventWinnerWagering: 'search',
  genericMultipleChoiceWagering: 'generic',
  matchupWagering: 'matchup',
} as const

const isPickable = (type = ''): type is keyof typeof KINDS => type in KINDS

const isFound = ({choiceData}: GolfChoice, term: string): boolean => {
  const player = choiceData?.players?.[0]
  const {nameText} = getPlayerInfo({player})
  return !!player && nameText.toLowerCase().includes(term)
}

/** A question of a type that this build doesn't know has no row. */
export function listRows(
  questions: readonly GolfQuestion[],
  searches: Readonly<Record<string, string>>,
): QuestionRow[] {
  return questions.flatMap((question, index): QuestionRow[] => {
    const {_id, type} = question
    if (!isPickable(type)) return []
    const row: QuestionRow = {key: _id, question, index, kind: KINDS[type]}
    if (row.kind !== 'search') return [row]
    const term = searchTerm(searches[_id] ?? '')
    const golfers = (question.choices ?? []).filter(choice =>
      isFound(choice, term),
    )
    if (term && golfers.length === 0) {
      return [row, {...row, key: `${_id}-nobody`, kind: 'nobody'}]
    }
    return [
      row,
      ...golfers.map(choice => ({
        key: choice._id,
        question,
        index,
        kind: 'golfer' as const,
        choice,
      })),
    ]
  })
}
