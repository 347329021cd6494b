/*
 * Lists a contest's questions, each card with a button to verify and one to cancel below it. The
 * questions, their loading state and both actions come from useVerificationQuestions, which gets
 * the props whole; the component keeps no state itself. Two screens use it, one with isMultiLine
 * on and one with it off.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import type {VerificationQuestion} from '@dfs/services/clientBackend/verification'
import {scaledWidth} from '@dfs/styles/size'
import {List} from '@platform/list'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {QuestionCard} from './QuestionCard'
import {styles} from './styles'
import {useVerificationQuestions} from './useVerificationQuestions'

const TEXTS = 'profile.admin.questionVerification'

export function VerificationList(contest: {
  contestId: string
  isMultiLine: boolean
}) {
  const {questions, isLoading, reload, verify, cancel} =
    useVerificationQuestions(contest)
  // Refreshing is marked only while there are rows; a load without any shows the spinner in the
  // empty place instead, so the two don't appear together. The text about no resolved questions
  // waits until loading has ended.
  return (
    <View style={styles.screen}>
      <List
        rows={questions}
        rowKey={rowKey}
        rowType={rowType}
        estimatedRowSize={scaledWidth(180)}
        gap={scaledWidth(12)}
        contentStyle={styles.list}
        isRefreshing={isLoading && questions.length > 0}
        onRefresh={reload}
        renderRow={question => (
          <View style={styles.question}>
            <QuestionCard question={question} />
            <View style={styles.buttons}>
              <PrimaryButton
                text={{i18nKey: `${TEXTS}.verify`}}
                style={styles.button}
                onPress={() => verify(question._id)}
              />
              <SecondaryButton
                text={{i18nKey: `${TEXTS}.cancel`}}
                style={styles.button}
                onPress={() => cancel(question._id)}
              />
            </View>
          </View>
        )}
        empty={
          isLoading ? (
            <View style={styles.waiting}>
              <LoadingSpinner loading />
            </View>
          ) : (
            <Text style={styles.empty}>
              {
                'No resolved questions, check back\nlater or swipe down to refresh'
              }
            </Text>
          )
        }
      />
    </View>
  )
}

/**
 * The same id that verify and cancel are given.
 */
const rowKey = ({_id}: VerificationQuestion) => _id
/**
 * Tells apart rows that hold different cards; multi-line questions have no __typename and so get a
 * name here.
 */
const rowType = ({__typename}: VerificationQuestion) =>
  __typename ?? 'multiLine'
