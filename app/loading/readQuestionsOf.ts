import {configNow} from '@app/config/configNow'
import {readQuestions} from '@app/store/thunks/questions'

/** These of one contest, whatever their status. */
export const readQuestionsOf = (
  contestId: string,
  questionIds: readonly string[],
) =>
  readQuestions(configNow()?.defaults?.urls?.graphql ?? '', {
    ids: [contestId],
    questionIds,
  })
