import {setupDeeplink} from '@app/links/fantasyLinks'
import {followVisitorLinks} from '@app/links/visitorLinks'
import {setAnonymousToken} from '@dfs/store/host'
import {useFCMService} from '@dfs/useCases/push/useFCMService'
import {useShareFriendReferral} from '@dfs/useCases/referral/useShareFriendReferral'
import {useBootstrap} from '@dfs/useCases/startUp/useBootstrap'
import {useLoadAppData} from '@dfs/useCases/startUp/useLoadAppData'
import {start} from '@platform/async/start'
import {useSession} from '@platform/session/useSession'
import {managers} from '@services/registry/managers'
import {useEffect} from 'react'

/** Starts the fantasy library. It draws nothing. */
export function FantasySide() {
  const tokenManager = managers.get('tokenManager')
  // First of all: its first request goes out before it has a token of its own.
  useEffect(() => {
    start(async () => setAnonymousToken(await tokenManager.getAnonToken()))
  }, [tokenManager])
  const {hasConfiguration} = useBootstrap()
  const player = useSession()?.userId
  const {shareFriendReferral} = useShareFriendReferral()

  useEffect(
    () => setupDeeplink(() => start(shareFriendReferral)),
    [shareFriendReferral],
  )
  useEffect(followVisitorLinks, [])

  // Only the configuration says where the rest is to be had.
  return hasConfiguration && <FirstLoad key={player} />
}

/** For each player anew. */
function FirstLoad(): null {
  useLoadAppData()
  // Whoever leaves takes the device's token along, so each sign-in sends one.
  useFCMService()
  return null
}
