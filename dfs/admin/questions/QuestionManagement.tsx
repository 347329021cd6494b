/*
 * Decides who sees the tools for a question and which actions its status allows.
 * QuestionManagement draws nothing unless there is a question, the user is an administrator and
 * the tools are switched on. Tools then offers two buttons, and in the global product the choice
 * of products as well. Both buttons hand their action to one press guard, and the actions call the
 * update or delete hook.
 */
import {PrimaryButton} from '@dfs/components/Buttons/PrimaryButton'
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import type {ContestRenderTypes} from '@dfs/enums/contests'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {QuestionStatus, TrackingStatus} from '@dfs/enums/questions'
import {useStoreSelector} from '@dfs/store'
import type {FantasyQuestion} from '@dfs/store/records'
import {selectShowAdminFeatures} from '@dfs/store/selectors'
import {useIsAdmin} from '@dfs/useCases/account/roles'
import {useDeleteQuestion} from '@dfs/useCases/admin/useDeleteQuestion'
import {useUpdateQuestionStatus} from '@dfs/useCases/admin/useUpdateQuestionStatus'
import {usePressGuard} from '@platform/async/usePressGuard'
import {View} from 'react-native'
import {ProductChoice} from './ProductChoice'
import {styles} from './styles'

const DOUBLE_PRESS_MS = 500
const {available, created, locked, suspended} = QuestionStatus

type Props = {question: FantasyQuestion; contestRenderType: ContestRenderTypes}

/** What an administrator may do with a question, while these tools are switched on. */
export function QuestionManagement({
  question,
  contestRenderType,
}: Omit<Props, 'question'> & {question?: FantasyQuestion}) {
  const isAdmin = useIsAdmin()
  const areShown = useStoreSelector(selectShowAdminFeatures)
  // The check sits outside Tools, so that the hooks for updating and deleting are not even set up
  // for anyone else.
  if (!question || !isAdmin || !areShown) return null
  return <Tools question={question} contestRenderType={contestRenderType} />
}

function Tools({question, contestRenderType}: Props) {
  const {updateQuestionStatus} = useUpdateQuestionStatus()
  const {deleteQuestion} = useDeleteQuestion()
  const guard = usePressGuard(DOUBLE_PRESS_MS)
  const {status, questionGrouping, contestId = ''} = question
  const ids = {contestId, questionId: question._id}

  // Returns a handler rather than acting, so that it can be handed to the guard without having
  // run.
  const setStatus = (newStatus: QuestionStatus) => () =>
    updateQuestionStatus({...ids, newStatus})
  // Cancelling sends a new tracking status and no newStatus, unlike the other changes.
  const cancel = () =>
    updateQuestionStatus({
      ...ids,
      newTrackingStatus: TrackingStatus.readyToCancel,
    })
  // An available question can be hidden and a locked one cancelled; any other status, such as
  // created or suspended, is offered SET LIVE. The second button deletes a created question and
  // otherwise locks it, but is disabled when the question is locked already or has a
  // questionGrouping.
  const [text, change] =
    status === available
      ? (['HIDE QUESTION', setStatus(suspended)] as const)
      : status === locked
        ? (['CANCEL QUESTION', cancel] as const)
        : (['SET LIVE', setStatus(available)] as const)

  return (
    <View style={styles.tools}>
      <View style={styles.buttons}>
        <PrimaryButton
          text={text}
          style={styles.button}
          onPress={() => guard(change)}
        />
        {status === created ? (
          <SecondaryButton
            text="DELETE QUESTION"
            style={styles.button}
            onPress={() => guard(() => deleteQuestion(ids))}
          />
        ) : (
          <SecondaryButton
            text="LOCK QUESTION"
            disabled={status === locked || !!questionGrouping}
            style={styles.button}
            onPress={() => guard(setStatus(locked))}
          />
        )}
      </View>
      {productId === Products.global && (
        <ProductChoice
          question={question}
          contestRenderType={contestRenderType}
        />
      )}
    </View>
  )
}
