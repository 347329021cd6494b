import type {
  EliminationAnswer,
  EliminationChoice,
  EliminationQuestion,
} from '../store/records'
import {res} from '../store/res'
import type {Translate} from '../texts/initI18n'

const {Correct} = res.Result

/** A scoring of nothing but nulls is none. */
export const isScored = (choice: EliminationChoice | undefined): boolean =>
  Object.values(choice?.answerDetails?.scoring ?? {}).some(
    value => value !== null && value !== undefined,
  )

export const waitingTitle = (
  {
    isInWaitingRoom,
    hasHostTimeElapsed,
  }: Record<'isInWaitingRoom' | 'hasHostTimeElapsed', boolean>,
  t: Translate,
) => {
  if (!isInWaitingRoom) return t('progressiveElimination.game.hereWeGo')
  return hasHostTimeElapsed
    ? t('progressiveElimination.game.excitedGetReady')
    : t('progressiveElimination.game.beginSoon')
}

/** What the card says of a round; a result comes before everything else. */
export function roundTitle(
  {
    question,
    choices,
    answer,
    isAlive,
  }: {
    question: EliminationQuestion
    choices: Record<string, EliminationChoice>
    /** The player's own for this round; empty without one. */
    answer: Partial<EliminationAnswer>
    isAlive: boolean
  },
  t: Translate,
): string {
  const wins = (side: string) =>
    `${side.toUpperCase()} ${t('progressiveElimination.game.wins')}`
  const pick = answer.selection?.choiceId

  if (!answer._id) {
    const sides = (question.choiceIds ?? []).slice(0, 2).map(id => choices[id])
    const [first, second] = sides.map(side => side?.answerDetails?.value)
    if (sides.every(isScored) && first && second) {
      const isFirst = sides[0]?.answerDetails?.scoring?.result === Correct
      return wins(isFirst ? first : second)
    }
  }

  const result = answer.scoring?.result
  const picked = pick ? choices[pick] : undefined
  if (result && picked) {
    const side = picked.title ?? ''
    return result === Correct
      ? wins(side)
      : `${side.toUpperCase()} ${t('progressiveElimination.game.loses')}`
  }

  if (isAlive && question.status === res.QuestionStatus.Locked) {
    return pick
      ? t('progressiveElimination.game.goodLuck')
      : t('progressiveElimination.game.failedChoice')
  }
  if (pick) return t('progressiveElimination.game.getReady')
  return isAlive
    ? t('progressiveElimination.game.chooseYourSide')
    : t('progressiveElimination.game.playersAreChoosingSides')
}
