/*
 * Hands the text version and address from the remote configuration to the i18n service, together
 * with the host's own languages and its choice to use them. useBootstrap waits for
 * hasInitializedI18n before it checks the app version.
 */
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useCallback, useState} from 'react'
import {useI18nService} from '../useService'
import {minimumVersionsOf} from './minimumVersions'
import type {AppliedConfig} from './useFetchRemoteConfig'

export function useInitiateI18n() {
  const i18nService = useI18nService()
  const [isLoading, setIsLoading] = useState(false)
  const [hasInitializedI18n, setHasInitializedI18n] = useState(false)

  const initiateI18n = useCallback(
    async ({config, localConfig}: AppliedConfig): Promise<void> => {
      setIsLoading(true)
      // If this rejects, the lines below don't run, so hasInitializedI18n isn't raised for texts
      // that failed to load.
      await i18nService.initI18n({
        i18nVersion: minimumVersionsOf(config).localizationText,
        i18nUrl: config.defaults.urls?.localization,
        useLocal: localConfig.useLocalI18n,
        local: LibrarySetup.getInstance().localLanguages(),
      })
      setIsLoading(false)
      setHasInitializedI18n(true)
    },
    [i18nService],
  )
  return {initiateI18n, isLoading, hasInitializedI18n}
}
