import {AppThemes} from '@dfs/enums/interface'
import {services} from '@dfs/services'
import {useStoreSelector} from '@dfs/store'
import {ProgressiveEliminationWrapper} from '@elimination-game/ProgressiveEliminationWrapper'
import {type ReactNode, useSyncExternalStore} from 'react'

// Through this one door, or the game's modules would join the first load.
export {EliminationGame} from '@dfs/eliminationGame/EliminationGame'

/** Hands the elimination game the player's sign-in, the configuration and the texts. */
export function ComponentWrapper({children}: {children: ReactNode}) {
  const {accessToken, anonToken, refreshToken} = useStoreSelector(
    state => state.authentication,
  )
  const {configService, i18nService} = services
  const config = useSyncExternalStore(
    configService.onChange,
    configService.getCurrentConfig,
  )
  return (
    <ProgressiveEliminationWrapper
      accessToken={accessToken}
      anonToken={anonToken}
      refreshToken={refreshToken}
      config={config}
      theme={AppThemes.DARK}
      translation={i18nService.getCurrentTranslations()}
    >
      {children}
    </ProgressiveEliminationWrapper>
  )
}
