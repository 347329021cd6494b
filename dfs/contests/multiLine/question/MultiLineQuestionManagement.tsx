/*
 * Shows the buttons an administrator has for one question. The status selects a list of acts, each
 * act has a label and an asynchronous task, and a press starts that task. The tasks that change
 * the question share its ids and the success callback, while copying the path changes nothing and
 * doesn't call onDone.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {QuestionStatus, TrackingStatus} from '@dfs/enums/questions'
import {showNagAlert} from '@dfs/navigation/messages'
import {useDeleteQuestion} from '@dfs/useCases/admin/useDeleteQuestion'
import {useUpdateQuestionStatus} from '@dfs/useCases/admin/useUpdateQuestionStatus'
import {useConfigService} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import {clipboard} from '@platform/clipboard'
import {View} from 'react-native'
import {styles} from './styles'

type Act = 'hide' | 'show' | 'manage' | 'cancel' | 'delete'

/**
 * A status that isn't listed gives undefined, and no buttons are drawn. The order within a list is
 * the order on screen.
 */
const ACTS: {[status in QuestionStatus]?: Act[]} = {
  available: ['hide', 'manage'],
  locked: ['cancel'],
  suspended: ['show', 'manage'],
  created: ['show', 'manage', 'delete'],
}

export function MultiLineQuestionManagement({
  contestId,
  questionId,
  status,
  onDone,
}: {
  contestId: string
  questionId: string
  status: QuestionStatus
  /** The question has been changed. */
  onDone?: () => unknown
}) {
  const {updateQuestionStatus} = useUpdateQuestionStatus()
  const {deleteQuestion} = useDeleteQuestion()
  const configService = useConfigService()
  // onDone travels as onSuccess with each change, so the update and delete hooks decide when it
  // runs.
  const question = {contestId, questionId, onSuccess: onDone}

  const copyPath = async () => {
    const path = configService.getValue(
      'defaults.settings.retoolChoiceUrl',
      'blah blah blah',
    )
    await clipboard.setText(path)
    showNagAlert({
      type: 'info',
      i18nKey: 'multiLine.pickSelection.copiedPath',
    })
  }
  // Returns the task without running it. Building the table below on each render therefore sends
  // nothing until a button is pressed.
  const setStatus = (newStatus: QuestionStatus) => () =>
    updateQuestionStatus({...question, newStatus})
  // The Record type demands an entry for every act, so a new act without a button doesn't compile.
  // Cancelling sets the tracking status, whereas hiding and showing set the question's status.
  const buttons: Record<Act, [text: string, work: () => Promise<unknown>]> = {
    hide: ['Hide Question', setStatus(QuestionStatus.suspended)],
    show: ['Show Question', setStatus(QuestionStatus.available)],
    cancel: [
      'Cancel Question',
      () =>
        updateQuestionStatus({
          ...question,
          newTrackingStatus: TrackingStatus.readyToCancel,
        }),
    ],
    delete: ['Delete Question', () => deleteQuestion(question)],
    manage: ['Manage Choices', copyPath],
  }
  return (
    <View style={styles.management}>
      {ACTS[status]?.map(act => {
        const [text, work] = buttons[act]
        return (
          <SecondaryButton
            key={act}
            text={text}
            style={styles.managementButton}
            onPress={() => start(work)}
          />
        )
      })}
    </View>
  )
}
