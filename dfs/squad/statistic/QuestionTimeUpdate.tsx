/*
 * Shows an icon button that opens an overlay with a time picker. A confirmed time closes the
 * overlay, goes out as a bulk update for the whole group and, once that succeeds, becomes the date
 * that the picker opens with next time.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {LockTimePicker} from '@dfs/contests/multiLine/section/LockTimePicker'
import {QuestionLockBehaviorTypes} from '@dfs/enums/questions'
import {History} from '@dfs/icons/menu'
import type {FantasyQuestion} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useBulkUpdateQuestions} from '@dfs/useCases/admin/useBulkUpdateQuestions'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {useState} from 'react'

const PICKER = '@squad/lockTimePicker'

/** Moves the lock time of a question and of all that lock with it. */
export function QuestionTimeUpdate({
  lockTime,
  contestId,
  groupIdentifier,
  lockBehavior,
}: Pick<FantasyQuestion, 'lockTime' | 'lockBehavior'> & {
  contestId: string
  groupIdentifier: string
}) {
  const {bulkUpdateQuestions} = useBulkUpdateQuestions()
  // Read from the prop on mounting only; AdminIcons gives a new key when the lock time changes,
  // which starts this state afresh. Without a lock time the picker begins at the present moment.
  const [date, setDate] = useState(() => new Date(lockTime || Date.now()))

  const move = async (to: Date) => {
    // The overlay is closed first, so nothing is sent if closing it fails.
    await Navigation.dismissOverlay(PICKER)
    // The order of the spreads matters: a type already in lockBehavior replaces the default one,
    // and the new lockTime replaces the old one while the other details stay.
    await bulkUpdateQuestions({
      contestId,
      groupIdentifier,
      lockBehavior: {
        type: QuestionLockBehaviorTypes.lockWithGrouping,
        ...lockBehavior,
        details: {...lockBehavior?.details, lockTime: to.toISOString()},
      },
      // Until the update succeeds the picker keeps offering the old time.
      onSuccess: () => setDate(to),
    })
  }
  const openPicker = () =>
    Navigation.showOverlay({
      id: PICKER,
      name: NAVIGATION_SCREENS.GENERAL.MODAL_OVERLAY,
      passProps: {
        titleKey: 'Edit Lock Time',
        children: (
          <LockTimePicker date={date} onConfirm={to => start(move(to))} />
        ),
      },
      options: {layout: {componentBackgroundColor: 'transparent'}},
    })

  return (
    <PressableOpacity
      accessibilityLabel="Edit lock time"
      hitSlop={scaledWidth(8)}
      onPress={() => start(openPicker())}
    >
      <History width={scaledWidth(25)} color={COLORS.WHITE} />
    </PressableOpacity>
  )
}
