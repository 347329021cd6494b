import {en} from '@app/strings'
import {start} from '@platform/async/start'
import {useI18n} from '@services/i18n/useI18n'
import {useManager} from '@services/registry/ManagersProvider'
import {useStep} from './useStep'

/** Puts the golf app's built-in texts in place. */
export function useInternationalization() {
  const i18nManager = useI18n()
  const loggingManager = useManager({manager: 'loggingManager'})

  return useStep(async () => {
    // They are there at once; nobody has to wait for the published file.
    start(async () => {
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
      }
    })
  })
}
