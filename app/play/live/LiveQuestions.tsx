import type {WageringType} from '@app/play/playViews'
import {useEntry} from '@app/store/known/entry'
import {UNKNOWN} from '@app/store/known/unknown'
import {space} from '@app/theme/look'
import {ScrollView} from '@platform/primitives'
import type {GolfQuestion} from '@services/shared/records'
import isEmpty from 'lodash/isEmpty'
import partition from 'lodash/partition'
import {StyleSheet} from 'react-native'
import {LiveQuestion} from './LiveQuestion'

type LiveQuestionsProps = {
  questions: readonly GolfQuestion[]
  type: WageringType
}

/**
 * What can still be answered comes first: its clock runs. Of the others, one tells that more
 * questions will follow.
 */
export function LiveQuestions({questions, type}: LiveQuestionsProps) {
  const entry = useEntry({type})
  // Its clock runs: the question is shown at once, and only the stake waits for the entry.
  const [answered, open] = partition(
    questions,
    ({_id}) => entry !== UNKNOWN && !isEmpty(entry.questionScores?.[_id]),
  )
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    >
      {[...open, ...answered.slice(0, 1)].map((question, position) => (
        <LiveQuestion
          key={question._id}
          balance={entry === UNKNOWN ? entry : entry.balance}
          isAnswered={answered.includes(question)}
          position={position}
          question={question}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  content: {flexGrow: 1, gap: space.gap, padding: space.listEdge},
})
