import {tellError} from '@dfs/errors/tellError'
import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import {useWayOut} from '@dfs/navigation/useWayOut'
import type {Selections} from '@dfs/services/ContestService'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectContestEntry} from '@dfs/store/selectors'
import {useSubmitFTPEntry} from '@dfs/useCases/entries/useSubmitFTPEntry'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {usePressGuard} from '@platform/async/usePressGuard'
import {useNavigation} from '@platform/navigation'
import {windows} from '@platform/windows'
import {useState} from 'react'

export type FreeContestType = 'gameScore' | 'multiSport'

/** What to send, given the newest entry. */
type AnswersOver = (entry: FantasyEntry | null) => Selections

const DOUBLE_PRESS_MS = 500
/** In milliseconds: the answers don't wait for longer. */
const LONGEST_READ = 2000

const nothing = () => {}

const askToLeave = (leave: () => unknown) =>
  showPopup({
    title: {i18nKey: 'multiSport.savedPicks'},
    content: {i18nKey: 'multiSport.confirmPicks'},
    buttonAlignment: 'horizontal',
    buttons: [
      {
        type: 'secondary',
        text: {i18nKey: 'multiSport.abandonPicks'},
        onPress: leave,
      },
      {type: 'primary', text: {i18nKey: 'multiSport.returnToPicks'}},
    ],
  })

/**
 * Sends the answers once, says how it went, wherever the player is by then, and closes the
 * contest. Asks before answers are lost.
 */
export function useSaveEntry({
  type,
  contestId,
  hasEntered,
  hasTyped,
  readEntry,
}: {
  type: FreeContestType
  contestId: string
  hasEntered: boolean
  hasTyped: boolean
  readEntry: () => Promise<void>
}) {
  const {submitEntry, editGameScoreEntry, editMultiSportEntry} =
    useSubmitFTPEntry()
  const edit = type === 'gameScore' ? editGameScoreEntry : editMultiSportEntry
  const {pop} = useNavigation()
  const {isBusy, run} = useOneAtATime()
  const [isClosing, setIsClosing] = useState(false)
  // The contest is still seen while it slides away.
  const isSaving = isBusy || isClosing

  // Answers just sent are an entry before the contest has closed.
  const [isEditing, setIsEditing] = useState(hasEntered)
  if (!isSaving && isEditing !== hasEntered) setIsEditing(hasEntered)

  const once = usePressGuard(DOUBLE_PRESS_MS)
  // What is on its way is looked after without the screen.
  const asks = hasTyped && !isBusy
  useWayOut(
    asks || isClosing
      ? () => {
          if (!isClosing) once(() => askToLeave(() => start(pop())))
        }
      : undefined,
  )

  async function send(answersOver: AnswersOver): Promise<void> {
    const stored = () => selectContestEntry({contestId})(store.getState())
    // Else what was changed on another phone meanwhile would be undone.
    if (stored()) {
      await inTime(readEntry().catch(nothing), LONGEST_READ, undefined)
    }
    const newest = stored()
    const selections = answersOver(newest)
    const {error} = newest
      ? await edit({entry: newest, selections})
      : await submitEntry({contestId, selections})
    if (error) {
      tellError(error)
      // The server may have taken them all the same.
      await readEntry().catch(nothing)
      return
    }
    const outcome = newest ? 'entryEditSuccess' : 'entrySubmitSuccess'
    showNagAlert({type: 'success', i18nKey: `${type}.${outcome}`})
    setIsClosing(true)
    await pop()
  }

  const save = (answersOver: AnswersOver) =>
    start(
      run(() => {
        const isSamePlayer = rememberPlayer()
        // A screen that was left may still be saving, and what is pressed later has to count.
        return windows.alone(`free contest ${contestId}`, async () => {
          if (isSamePlayer()) await send(answersOver)
        })
      }),
    )

  return {isEditing, isSaving, save}
}
