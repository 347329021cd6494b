import {en} from '@app/strings'
import {start} from '@platform/async/start'
import {firstScreen} from '@platform/splash/firstScreen'
import {useI18n} from '@services/i18n/useI18n'
import {managers} from '@services/registry/managers'
import {useEffect, useEffectEvent} from 'react'

/**
 * Puts the golf app's built-in texts in place at once, and the published ones over
 * them when the configuration has said where they are. Those wait for the first screen.
 */
export function useInternationalization({
  isConfigured,
}: {
  isConfigured: boolean
}): void {
  const i18nManager = useI18n()
  const loggingManager = managers.get('loggingManager')

  const load = useEffectEvent(async () => {
    if (isConfigured) await firstScreen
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new configuration may name other texts
  useEffect(() => start(load()), [isConfigured])
}
