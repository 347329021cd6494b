import {FirebaseRemoteConfigKeys} from '@dfs/enums/configuration'
import {remoteFlags} from '@platform/remoteFlags'
import {fromJSON} from '@platform/values/fromJSON'

const SIX_HOURS_MS = 21_600_000

const defaults: Record<string, boolean | number> = {
  [FirebaseRemoteConfigKeys.ungatedLobbyAccess]: true,
}

/** The remote feature flags. */
export class FirebaseService {
  constructor() {
    // They hold until the flags have come, which may be after a screen is drawn.
    remoteFlags.setDefaults(defaults)
  }

  async initialize(): Promise<void> {
    remoteFlags.setMinimumFetchInterval(SIX_HOURS_MS)
    await remoteFlags.fetchAndActivate()
  }

  /** Of the kind that its default has; any other flag as JSON, else as text. */
  getRemoteConfigValue(key: string): unknown {
    if (typeof defaults[key] === 'boolean') return remoteFlags.getBoolean(key)
    if (typeof defaults[key] === 'number') return remoteFlags.getNumber(key)
    return fromJSON(remoteFlags.getText(key))
  }
}
