/*
 * Carries the host's configuration, theme and texts into the store and the text library. Theme and
 * configuration are stored whenever they change, while the texts wait until a configuration has
 * been seen. Once they are set up, isInitialized turns true.
 */
import {start} from '@platform/async/start'
import type {TextTree} from '@platform/texts/tree'
import isEmpty from 'lodash/isEmpty'
import {useEffect, useState} from 'react'
import {applyAppHeader} from '../networking/client'
import {soundService} from '../sounds/soundService'
import {
  type GameTheme,
  setIsInitialized,
  setTheme,
} from '../store/slices/application'
import {type RemoteConfig, setConfig} from '../store/slices/config'
import {store} from '../store/store'
import {en} from '../texts/en'
import {initI18n} from '../texts/initI18n'

export type HostSettings = {
  /** The host's remote configuration. */
  config: RemoteConfig | undefined
  theme: GameTheme
  /** The host's texts; an empty tree leaves the game its own. */
  translation: TextTree | null | undefined
}

/** Takes over what the host brings. Without a configuration the game stays away. */
export function useAppStartup({
  theme,
  config,
  translation,
}: HostSettings): void {
  const [hasConfig, setHasConfig] = useState(false)
  // Set while rendering, so React renders again at once; the check on hasConfig prevents a loop.
  // It never turns back, even if the configuration goes away later.
  if (config && !hasConfig) setHasConfig(true)

  useEffect(() => {
    // A failure here is swallowed, and the start goes on.
    start(applyAppHeader({productId: 'Mirell'}).catch(() => {}))
    soundService.initSounds()
  }, [])

  useEffect(() => {
    if (config) store.dispatch(setConfig({config}))
  }, [config])

  useEffect(() => {
    store.dispatch(setTheme({theme}))
  }, [theme])

  useEffect(() => {
    if (!hasConfig) return
    // A host's tree replaces the game's own texts as a whole; the two aren't merged here.
    const tree = translation && !isEmpty(translation) ? translation : en
    initI18n({
      lang: 'en',
      resources: {en: {translation: tree}},
      initComplete: () =>
        store.dispatch(setIsInitialized({isInitialized: true})),
    })
  }, [hasConfig, translation])
}
