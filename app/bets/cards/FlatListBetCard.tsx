/*
 * Joins a question from the store with its wagers from the given map and hands both to BetCard.
 * What is left of the props serves twice: for looking up the question and as the params of the
 * strip.
 */
import type {WagersByQuestion} from '@app/bets/list/wagersByQuestion'
import {questionTitle} from '@app/bets/questionTitle'
import type {SeeMoreParams} from '@app/bets/seeMore/params'
import {useRedux} from '@app/store'
import {selectQuestions} from '@app/store/selectors'
import type {Wager} from '@services/shared/records'
import {BetCard} from './BetCard'
import {useWagerItems} from './useWagerItems'

/**
 * One shared array, because useWagerItems memoizes on the identity of the wagers; a new one for
 * each render would defeat that.
 */
const NO_WAGERS: Wager[] = []

/** A question of a list, once the store holds it. */
export function FlatListBetCard({
  questionToWagerList,
  ...seeMoreData
}: SeeMoreParams & {questionToWagerList: WagersByQuestion}) {
  const {questionId, groupId} = seeMoreData
  const question = useRedux(selectQuestions)[questionId]
  // A question that the map lacks gets no wagers, and BetCard then draws nothing.
  const {wagers = NO_WAGERS, hasMoreWagers} =
    questionToWagerList[questionId] ?? {}
  return (
    <BetCard
      questionTitle={questionTitle(question)}
      wagerList={useWagerItems(groupId, wagers)}
      useSeeMore={hasMoreWagers}
      seeMoreData={seeMoreData}
    />
  )
}
