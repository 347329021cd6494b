import {res} from '@app/constants/res'
import {en} from '@app/strings'
import {useI18n} from '@services/i18n/useI18n'
import {useManager} from '@services/registry/ManagersProvider'
import {useQuery} from '@tanstack/react-query'

/** Puts the golf app's built-in texts in place. */
export function useInternationalization({enabled}: {enabled: boolean}) {
  const i18nManager = useI18n()
  const loggingManager = useManager({manager: 'loggingManager'})

  async function loadTexts(): Promise<true> {
    try {
      await i18nManager.initI18n({
        local: {en},
        loadPathOverride: ({url, version}) =>
          `${url}/${version}/en/translationsV2.json`,
        skipInitialization: true,
      })
    } catch (error) {
      const context = {method: 'useInternationalization'}
      loggingManager.logError({error, context})
      throw error
    }
    return true
  }

  const {error, isLoading, isPending, fetchStatus} = useQuery({
    queryKey: [res.Query.Internationalization],
    queryFn: loadTexts,
    enabled,
    networkMode: 'always',
    retry: false,
  })
  return {error, isLoading, isIdle: isPending && fetchStatus === 'idle'}
}
