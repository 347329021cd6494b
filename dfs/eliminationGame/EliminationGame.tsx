/*
 * Connects the game's home screen to the app: the user id and the profile come from the store,
 * closing dismisses the modal, and events go to analytics. Neither of these two calls is waited
 * for.
 */
import {useStoreSelector} from '@dfs/store'
import {ProgressiveEliminationHome} from '@elimination-game/ProgressiveEliminationHome'
import {analytics} from '@platform/analytics'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import {useEffect} from 'react'
import {keepGame, SCREEN} from './openGame'

/** The way into the game for development: no screen for players leads there yet. */
export function EliminationGame({contestId}: {contestId: string}) {
  const {dismissModal} = useNavigation()
  const {userId} = useStoreSelector(state => state.authentication)
  const {profile} = useStoreSelector(state => state.user)
  // What keepGame returns becomes the effect's cleanup, so it has to stay a function or undefined.
  // Another contest id runs the effect anew.
  useEffect(() => keepGame(contestId), [contestId])
  return (
    <ProgressiveEliminationHome
      contestId={contestId}
      userId={userId ?? ''}
      profile={profile}
      onClosePress={() => start(dismissModal())}
      onLogEvent={name => start(analytics.logEvent(name))}
    />
  )
}

// The name under which openGame shows the modal, so both have to use the same constant.
EliminationGame.screenName = SCREEN
EliminationGame.useProgElimWrapper = true
