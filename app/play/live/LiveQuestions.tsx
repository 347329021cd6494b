import type {PlayView, WageringType} from '@app/play/playViews'
import {useWageringSubmitFunction} from '@app/play/questions/useWageringSubmitFunction'
import {useGolfSelected, useRedux} from '@app/store'
import {
  selectCurrentContestId,
  selectWageringFields,
} from '@app/store/selectors'
import {space} from '@app/theme/look'
import {ScrollView} from '@platform/primitives'
import type {GolfQuestion} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import partition from 'lodash/partition'
import {StyleSheet} from 'react-native'
import {LiveQuestion} from './LiveQuestion'

type LiveQuestionsProps = {
  questions: readonly GolfQuestion[]
  playView: PlayView
  type: WageringType
}

/**
 * What can still be answered comes first: its clock runs. Of the others, one tells that more
 * questions will follow.
 */
export function LiveQuestions({questions, playView, type}: LiveQuestionsProps) {
  const contestId = useRedux(selectCurrentContestId)
  const {balance, questionScores} = useGolfSelected(selectWageringFields, type)
  const {submitFunction} = useWageringSubmitFunction(type, playView)
  const [answered, open] = partition(
    questions,
    ({_id}) => !isEmpty(questionScores?.[_id]),
  )
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    >
      {[...open, ...answered.slice(0, 1)].map(question => (
        <LiveQuestion
          key={question._id}
          balance={balance}
          contestId={contestId}
          isAnswered={answered.includes(question)}
          question={question}
          submitFunction={submitFunction}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {flexGrow: 1, gap: space.gap, padding: space.gap},
})
