import {tellError} from '@dfs/errors/tellError'
import {useGenerateUsername} from '@dfs/useCases/account/useGenerateUsername'
import {useLatest} from '@platform/async/latest'
import {useOneAtATime} from '@platform/async/useOneAtATime'
import {useState} from 'react'
import {validateUsername} from './validators'

/** A user name, typed or made by the server: what came last stands in the field. */
export function useUsernameField(initial: string) {
  const {generateUsername} = useGenerateUsername()
  const latest = useLatest()
  const {isBusy: isGenerating, run} = useOneAtATime()
  const [username, setUsername] = useState(initial)

  const generate = async () => {
    const result = await latest(signal => generateUsername(signal))
    if (!result) return
    if (result.error) tellError(result.error)
    else setUsername(result.username)
  }

  return {
    username,
    isValid: validateUsername(username),
    isGenerating,
    changeUsername(text: string) {
      latest.drop()
      // Keyboards add a blank to a name that they suggest.
      setUsername(text.trim())
    },
    generate: () => run(generate),
  }
}
