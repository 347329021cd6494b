/*
 * Turns the state of a game into the words on its card. roundTitle tries its cases in a fixed
 * order and returns at the first that fits: the result of a listed pick, then the winning side,
 * then the status together with the pick and whether the player is alive. isDecided also tells
 * LiveStream when a round's results are complete.
 */
import type {
  EliminationAnswer,
  EliminationChoice,
  EliminationQuestion,
} from '../store/records'
import {res} from '../store/res'
import type {en} from '../texts/en'
import type {Translate} from '../texts/initI18n'

const {Available, Locked, Resolved} = res.QuestionStatus
const {Correct} = res.Result

type GameText = keyof typeof en.progressiveElimination.game
type Choices = Record<string, EliminationChoice>

const resultOf = (choice: EliminationChoice | undefined) =>
  choice?.answerDetails?.scoring?.result

/** Whether it is known how the coin has fallen. */
export function isDecided(
  {choiceIds = []}: Pick<EliminationQuestion, 'choiceIds'>,
  choices: Choices,
): boolean {
  // The length is checked because every() is true for an empty list, which would make a round
  // without sides a decided one.
  const sides = choiceIds.slice(0, 2)
  return sides.length === 2 && sides.every(id => resultOf(choices[id]))
}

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
    choices: Choices
    /** The player's own for this round; empty without one. */
    answer: Partial<EliminationAnswer>
    isAlive: boolean
  },
  t: Translate,
): string {
  const text = (name: GameText) => t(`progressiveElimination.game.${name}`)
  // The empty default keeps a side without a title from failing at toUpperCase.
  const outcome = (side = '', key: 'wins' | 'loses' = 'wins') =>
    `${side.toUpperCase()} ${text(key)}`
  const {status, choiceIds = []} = question
  const pick = answer.selection?.choiceId
  // An answer without an id is a tap that the server hasn't listed, so it gets no result of its
  // own.
  const isListed = !!answer._id

  const picked = isListed && pick ? choices[pick] : undefined
  // The round is read before the player's own result.
  const result = answer.scoring?.result ?? resultOf(picked)
  // The side's result stands in while the player's own is missing. A listed pick of heads with
  // "incorrect" on that side gives "HEADS LOSES!", even while the round is still locked.
  if (picked && result) {
    return outcome(picked.title, result === Correct ? 'wins' : 'loses')
  }
  // For those without a listed pick the winner is named instead. If neither side is correct, the
  // status decides below.
  if (!isListed && isDecided(question, choices)) {
    const winner = choiceIds.find(id => resultOf(choices[id]) === Correct)
    const side = winner && choices[winner]?.answerDetails?.value
    if (side) return outcome(side)
  }

  if (status === Available) {
    if (pick) return text('getReady')
    return text(isAlive ? 'chooseYourSide' : 'playersAreChoosingSides')
  }
  if (status !== Locked && status !== Resolved) return text('pleaseWait')
  if (pick) return text(isListed ? 'goodLuck' : 'pleaseWait')
  return text(isAlive ? 'failedChoice' : 'playersAreChoosingSides')
}
