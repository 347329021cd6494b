import {setupDeeplink} from '@app/links/fantasyLinks'
import {hasConfiguration, onConfigurationEnd} from '@dfs/navigation/section'
import {setAnonymousToken} from '@dfs/store/host'
import {useFCMService} from '@dfs/useCases/push/useFCMService'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {useLoadAppData} from '@dfs/useCases/startUp/useLoadAppData'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import {useSession} from '@platform/session/useSession'
import {managers} from '@services/registry/managers'
import {useEffect, useReducer, useSyncExternalStore} from 'react'

/** Starts the fantasy library, and anew until it has its configuration. It draws nothing. */
export function FantasySide() {
  const tokenManager = managers.get('tokenManager')
  // First of all: its first request goes out before it has a token of its own.
  useEffect(() => {
    start(async () => setAnonymousToken(await tokenManager.getAnonToken()))
  }, [tokenManager])
  const player = useSession()?.userId
  const {shareFriendReferral} = useShareFriendReferral()
  useEffect(() => setupDeeplink(shareFriendReferral), [shareFriendReferral])
  const isConfigured = useSyncExternalStore(
    onConfigurationEnd,
    hasConfiguration,
  )
  const [attempt, begin] = useReducer((count: number) => count + 1, 0)

  useEffect(
    () =>
      keepAsking(async () => {
        // Another try of the player's own may have got it.
        if (hasConfiguration()) return
        begin()
        await nextEnd()
        if (!hasConfiguration()) throw new Error('No configuration')
      }),
    [],
  )

  return (
    <>
      {attempt > 0 && <LibraryStart key={attempt} />}
      {/* Only the configuration says where the rest is to be had. */}
      {isConfigured && <FirstLoad key={player} />}
    </>
  )
}

const nextEnd = () =>
  new Promise<void>(resolve => {
    const stopListening = onConfigurationEnd(() => {
      stopListening()
      resolve()
    })
  })

function LibraryStart(): null {
  useBootstrap()
  return null
}

/** For each player anew. */
function FirstLoad(): null {
  useLoadAppData()
  // Whoever leaves takes the device's token along, so each sign-in sends one.
  useFCMService()
  return null
}
