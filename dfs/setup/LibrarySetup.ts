import type {EnvironmentConfig} from './EnvironmentConfig'
import type {
  EntrySuccess,
  HostNavigation,
  LocalLanguages,
  ModalOptions,
  NagAlertOptions,
  PopupOptions,
  PushRouter,
} from './hostTypes'

type LibrarySetupOptions = {
  envConfig: EnvironmentConfig
  localLanguages: LocalLanguages
  onRemoteConfig: (config: unknown) => unknown
  showNagAlert: (options: NagAlertOptions) => unknown
  showPopup: (options: PopupOptions) => unknown
  openModalV2: (options: ModalOptions) => unknown
  navigation: HostNavigation
  pushNavigationRef: PushRouter
  /** Start-up doesn't wait for the library's own check of the app's version. */
  skipVersionRequired?: boolean
  /** Start-up is done at once and leads to no lobby and no onboarding. */
  skipBootstapOnboarding?: boolean
  onSubmitEntrySuccess?: (entry: EntrySuccess) => unknown
}

const REQUIRED = [
  ['envConfig', 'EnvironmentConfig'],
  ['localLanguages', 'localLanguages'],
  ['onRemoteConfig', 'onRemoteConfig'],
  ['showNagAlert', 'showNagAlert'],
  ['showPopup', 'showPopup'],
  ['openModalV2', 'openModalV2'],
  ['navigation', 'navigation'],
  ['pushNavigationRef', 'pushNavigationRef'],
] as const

/**
 * What the fantasy library knows of the app that hosts it; made once, at launch, so
 * nothing may ask for it while its module loads.
 */
export class LibrarySetup {
  private static instance: LibrarySetup | undefined

  private constructor(private readonly options: LibrarySetupOptions) {}

  /** Later calls return the first set-up and ignore their options. */
  static init(options: LibrarySetupOptions): LibrarySetup {
    if (LibrarySetup.instance) return LibrarySetup.instance
    for (const [option, name] of REQUIRED) {
      if (!options[option]) {
        throw new Error(`${name} is required in the dfs-library setup`)
      }
    }
    LibrarySetup.instance = new LibrarySetup(options)
    return LibrarySetup.instance
  }

  static getInstance(): LibrarySetup {
    if (!LibrarySetup.instance) {
      throw new Error(
        'LibrarySetup has not been initialized. Call .init(...) first.',
      )
    }
    return LibrarySetup.instance
  }

  envConfig(): EnvironmentConfig {
    return this.options.envConfig
  }

  localLanguages(): LocalLanguages {
    return this.options.localLanguages
  }

  navigation(): HostNavigation {
    return this.options.navigation
  }

  pushNavigationRef(): PushRouter {
    return this.options.pushNavigationRef
  }

  skipVersionRequired(): boolean {
    return this.options.skipVersionRequired ?? false
  }

  skipBootstapOnboarding(): boolean {
    return this.options.skipBootstapOnboarding ?? false
  }

  onRemoteConfig(config: unknown): unknown {
    return this.options.onRemoteConfig(config)
  }

  showNagAlert(options: NagAlertOptions): unknown {
    return this.options.showNagAlert(options)
  }

  showPopup(options: PopupOptions): unknown {
    return this.options.showPopup(options)
  }

  openModalV2(options: ModalOptions): unknown {
    return this.options.openModalV2(options)
  }

  onSubmitEntrySuccess(entry: EntrySuccess): void {
    this.options.onSubmitEntrySuccess?.(entry)
  }
}
