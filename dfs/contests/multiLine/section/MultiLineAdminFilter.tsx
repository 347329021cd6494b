/*
 * Gives an administrator buttons that act on a whole question group through two bulk updates, one
 * for the status and one for the lock behavior. The lock time is picked in a drawer, which closes
 * whether the update succeeds or fails. A time that was saved is remembered here until the
 * lockTime prop changes.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {QuestionLockBehaviorTypes, QuestionStatus} from '@dfs/enums/questions'
import {showDrawer} from '@dfs/navigation/showDrawer'
import {useBulkUpdateQuestions} from '@dfs/useCases/admin/useBulkUpdateQuestions'
import {useUpdateQuestionStatus} from '@dfs/useCases/admin/useUpdateQuestionStatus'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {useState} from 'react'
import {View} from 'react-native'
import {LockTimePicker} from './LockTimePicker'
import {styles} from './styles'

/**
 * Shared by opening and closing, so that the right overlay is dismissed.
 */
const PICKER = '@multiLine/lockTimePicker'

const {available, created, locked, suspended} = QuestionStatus

/** Shows or hides, locks, or moves the lock time of all questions of one group. */
export function MultiLineAdminFilter({
  contestId,
  qgI,
  numQuestions,
  status,
  lockTime,
  lockBehavior = {type: QuestionLockBehaviorTypes.lockWithGrouping},
}: {
  contestId: string
  qgI: string
  numQuestions: number
  /** Of the questions on show. */
  status: QuestionStatus
  lockTime?: string
  /** What holds for the group besides its time. */
  lockBehavior?: {type: string; details?: object}
}) {
  const {bulkUpdateStatus} = useUpdateQuestionStatus()
  const {bulkUpdateQuestions} = useBulkUpdateQuestions()
  const group = {contestId, groupIdentifier: qgI}
  /** Set here, and shown until the contest brings another time. */
  const [moved, setMoved] = useState<{from?: string; to: Date}>()
  // If the prop is 18:00 and 19:00 was saved, moved.from still equals the prop and 19:00 is used.
  // Once the prop changes they differ, and the prop counts again. With neither, the picker starts
  // from now.
  const date =
    moved && moved.from === lockTime
      ? moved.to
      : new Date(lockTime || Date.now())

  // Returns a handler, so it can be called while rendering without sending anything.
  const setStatus = (newStatus: QuestionStatus) => () =>
    start(bulkUpdateStatus({...group, numQuestions, newStatus}))

  const closePicker = () => Navigation.dismissOverlay(PICKER)
  // The update carries the full lock behavior, so its type and other details are spread in;
  // leaving them out would send the new time alone. The time is sent in UTC.
  const setLockTime = (to: Date) =>
    start(
      bulkUpdateQuestions({
        ...group,
        lockBehavior: {
          ...lockBehavior,
          details: {...lockBehavior.details, lockTime: to.toISOString()},
        },
        onSuccess: () => {
          // Stores the prop as it was when saving, which is what the comparison above needs.
          setMoved({from: lockTime, to})
          return closePicker()
        },
        onError: closePicker,
      }),
    )
  // The picker gets the date as it is at opening; later changes do not reach the open drawer.
  const openPicker = () =>
    showDrawer({
      id: PICKER,
      name: NAVIGATION_SCREENS.GENERAL.MODAL_OVERLAY,
      passProps: {
        titleKey: 'Edit Lock Time',
        children: <LockTimePicker date={date} onConfirm={setLockTime} />,
      },
    })

  // The status decides the buttons: an available group can be hidden or locked, a suspended one
  // has no show or hide button, and a created one cannot be locked from here. The time can be
  // edited in all of them.
  return (
    <View style={styles.admin}>
      {status !== suspended && (
        <SecondaryButton
          style={styles.adminButton}
          text={
            status === available
              ? `Hide ${numQuestions} Q's`
              : `Set ${numQuestions} Live`
          }
          onPress={setStatus(status === available ? suspended : available)}
        />
      )}
      {status !== created && (
        <SecondaryButton
          style={styles.adminButton}
          text="Lock Group"
          onPress={setStatus(locked)}
        />
      )}
      <SecondaryButton
        style={styles.adminButton}
        text="Edit Lock Time"
        onPress={openPicker}
      />
    </View>
  )
}
