import {tellError} from '@dfs/errors/tellError'
import {showNagAlert} from '@dfs/navigation/messages'
import {start} from '@platform/async/start'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useNavigation} from '@platform/navigation'
import {useState} from 'react'

/** Sends the answers once, says how it went and closes the contest. */
export function useSaveEntry(texts: 'gameScore' | 'multiSport') {
  const {pop} = useNavigation()
  const {isBusy, run} = useOneAtATime()
  const [isClosing, setIsClosing] = useState(false)

  const save = ({
    isEditing,
    send,
    onFailure,
  }: {
    isEditing: boolean
    send: () => Promise<{error: unknown}>
    onFailure?: () => Promise<void>
  }) =>
    start(
      run(async () => {
        const {error} = await send()
        if (error) {
          tellError(error)
          await onFailure?.()
          return
        }
        const outcome = isEditing ? 'entryEditSuccess' : 'entrySubmitSuccess'
        showNagAlert({type: 'success', i18nKey: `${texts}.${outcome}`})
        setIsClosing(true)
        await pop()
      }),
    )

  // The contest is still seen while it slides away.
  return {isSaving: isBusy || isClosing, save}
}
