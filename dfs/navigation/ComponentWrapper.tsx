import {AppThemes} from '@dfs/enums/interface'
import {services} from '@dfs/services'
import {useStoreSelector} from '@dfs/store'
import {ProgressiveEliminationWrapper} from '@elimination-game/ProgressiveEliminationWrapper'
import type {ReactNode} from 'react'

/** Hands the elimination game the player's sign-in, the configuration and the texts. */
export function ComponentWrapper({children}: {children: ReactNode}) {
  const {accessToken, anonToken, refreshToken} = useStoreSelector(
    state => state.authentication,
  )
  return (
    <ProgressiveEliminationWrapper
      accessToken={accessToken}
      anonToken={anonToken}
      refreshToken={refreshToken}
      config={services.configService.getCurrentConfig()}
      theme={AppThemes.DARK}
      translation={services.i18nService.getCurrentTranslations()}
    >
      {children}
    </ProgressiveEliminationWrapper>
  )
}
