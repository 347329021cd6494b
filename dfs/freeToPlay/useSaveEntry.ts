import {tellError} from '@dfs/errors/tellError'
import {showNagAlert, showPopup} from '@dfs/navigation/messages'
import {useWayOut} from '@dfs/navigation/useWayOut'
import type {Selections} from '@dfs/services/ContestService'
import type {FantasyEntry} from '@dfs/store/records'
import {useSubmitFTPEntry} from '@dfs/useCases/entries/useSubmitFTPEntry'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {usePressGuard} from '@platform/async/usePressGuard'
import {useNavigation} from '@platform/navigation'
import {useState} from 'react'

export type FreeContestType = 'gameScore' | 'multiSport'

const DOUBLE_PRESS_MS = 500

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

/** Sends the answers once, says how it went and closes the contest. Asks before they are lost. */
export function useSaveEntry({
  type,
  contestId,
  entry,
  hasTyped,
  readEntry,
}: {
  type: FreeContestType
  contestId: string
  /** What the player has entered already. */
  entry?: FantasyEntry | null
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
  const [isEditing, setIsEditing] = useState(!!entry)
  if (!isSaving && isEditing !== !!entry) setIsEditing(!!entry)

  const once = usePressGuard(DOUBLE_PRESS_MS)
  useWayOut(
    hasTyped || isSaving
      ? () => {
          if (!isSaving) once(() => askToLeave(() => start(pop())))
        }
      : undefined,
  )

  const save = (selections: Selections) =>
    start(
      run(async () => {
        const {error} = entry
          ? await edit({entry, selections})
          : await submitEntry({contestId, selections})
        if (error) {
          tellError(error)
          // The server may have taken them all the same.
          await readEntry().catch(() => {})
          return
        }
        const outcome = entry ? 'entryEditSuccess' : 'entrySubmitSuccess'
        showNagAlert({type: 'success', i18nKey: `${type}.${outcome}`})
        setIsClosing(true)
        await pop()
      }),
    )

  return {isEditing, isSaving, save}
}
