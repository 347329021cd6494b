import {ContestRenderTypes, ContestViews} from '@dfs/enums/contests'
import {services} from '@dfs/services'
import {batch, store} from '@dfs/store'
import type {FantasyChoice} from '@dfs/store/records'
import {
  selectContestData,
  selectPickEmChoiceMultipliers,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {addChoiceMultipliers, type ContestView} from '@dfs/store/slices/pickEm'
import {sameValue} from '@platform/store/sameValue'
import pickBy from 'lodash/pickBy'
import {isChoiceInvalid, isWheelsChoiceInvalid} from './choiceValidity'
import {checkPicks} from './pickValidity'
import {removePick} from './removePick'
import {tellDropsInView} from './tellDropsInView'

/** The choices that can't be played in this contest. */
function invalidityOf(contest: ContestView) {
  if (contest.contestRenderType !== ContestRenderTypes.wheels) {
    return isChoiceInvalid
  }
  const {minimumChoiceProbability = 0.451, maximumChoiceProbability = 0.56251} =
    selectContestData(contest)(store.getState())?.wheelsConfig ?? {}
  return (choice: FantasyChoice) =>
    isWheelsChoiceInvalid({
      choice,
      minimumChoiceProbability,
      maximumChoiceProbability,
    })
}

/**
 * Those that can't be played any more; the others learn what they pay now. Resolves to how many
 * went, of which the player hears as soon as they have the picks in view.
 */
export async function takeBackPicks(contest: ContestView): Promise<number> {
  const {contestId} = contest
  const picksNow = () => selectPickEmSelections(contest)(store.getState()) ?? {}
  const asked = picksNow()
  const questionIds = Object.keys(asked)
  if (questionIds.length === 0) {
    tellDropsInView(contest)
    return 0
  }

  const {contestService} = services
  const {questions} = await contestService.getQuestions({
    contestId,
    questionIds,
    view: ContestViews.statusOnly,
  })
  const {choices} = await contestService.getChoices({
    contestId,
    choiceIds: Object.values(asked),
    view: ContestViews.multiLine,
  })
  // What the player has changed meanwhile wasn't asked about.
  const picks = picksNow()
  const same = pickBy(asked, (choiceId, id) => picks[id] === choiceId)
  const {dropped, multipliers} = checkPicks(
    same,
    {questions, choices},
    invalidityOf(contest),
  )
  batch(() => {
    for (const questionId of dropped) removePick(contest, questionId)
    const known = selectPickEmChoiceMultipliers(contest)(store.getState())
    if (!sameValue(known, {...known, ...multipliers})) {
      store.dispatch(addChoiceMultipliers({...contest, multipliers}))
    }
  })
  tellDropsInView(contest, dropped.length)
  return dropped.length
}
