/*
 * Keeps the app's one set of managers in a variable of the module and gives them out by name. The
 * start calls `fill` once the set is put together, and from then on `get` finds each manager with
 * its own type. All imports are of types alone, so code that imports this module doesn't load the
 * managers' code through it, and a manager's own module can use it without an import cycle.
 */
import type {AnalyticsManager} from '@services/analytics/AnalyticsManager'
import type {AuthenticationManager} from '@services/authentication/AuthenticationManager'
import type {BranchManager} from '@services/branch/BranchManager'
import type {CacheManager} from '@services/cache/CacheManager'
import type {ChoiceManager} from '@services/choices/ChoiceManager'
import type {ConfigManager} from '@services/config/ConfigManager'
import type {ContestManager} from '@services/contests/ContestManager'
import type {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import type {LocationManager} from '@services/device/LocationManager'
import type {PermissionsManager} from '@services/device/PermissionsManager'
import type {PushNotificationManager} from '@services/device/PushNotificationManager'
import type {EntriesManager} from '@services/entries/EntriesManager'
import type {GroupManager} from '@services/groups/GroupManager'
import type {I18nManager} from '@services/i18n/I18nManager'
import type {LoggingManager} from '@services/logging/LoggingManager'
import type {NetworkingManager} from '@services/networking/NetworkingManager'
import type {QuestionManager} from '@services/questions/QuestionManager'
import type {SponsorsManager} from '@services/sponsors/SponsorsManager'
import type {SportsDataManager} from '@services/sportsData/SportsDataManager'
import type {SSEManager} from '@services/sse/SSEManager'
import type {SSESubscriptionManager} from '@services/sse/SSESubscriptionManager'
import type {StorageManager} from '@services/storage/StorageManager'
import type {TokenManager} from '@services/tokens/TokenManager'
import type {UserManager} from '@services/users/UserManager'
import type {WagerManager} from '@services/wagers/WagerManager'

/** Everything through which the golf app reaches its back-end and the device. */
export type ManagerRegistry = {
  analyticsManager: AnalyticsManager
  authenticationManager: AuthenticationManager
  branchManager: BranchManager
  cacheManager: CacheManager
  choiceManager: ChoiceManager
  configManager: ConfigManager
  contestManager: ContestManager
  contestSubscriptionManager: SSESubscriptionManager
  deviceInfoManager: DeviceInfoManager
  entriesManager: EntriesManager
  groupManager: GroupManager
  i18nManager: I18nManager
  locationManager: LocationManager
  loggingManager: LoggingManager
  networkingManager: NetworkingManager
  permissionsManager: PermissionsManager
  pushNotificationManager: PushNotificationManager
  questionManager: QuestionManager
  sponsorsManager: SponsorsManager
  sportsDataManager: SportsDataManager
  sseManager: SSEManager
  storageManager: StorageManager
  tokenManager: TokenManager
  userManager: UserManager
  wagerManager: WagerManager
}

/**
 * Undefined until `fill` runs, which is how `get` can tell that it was called too early.
 */
let registry: ManagerRegistry | undefined

/**
 * The one way to a manager, for screens and for all other code. Ask while the code
 * runs, not while its module loads: the managers are made at the start.
 */
export const managers = {
  // Keeps the object itself and reads none of its properties, so managers that are made on reading
  // stay unmade. A second call replaces the set for later calls of `get`; whoever holds a manager
  // already keeps the old one.
  fill(made: ManagerRegistry): void {
    registry = made
  },

  get<Name extends keyof ManagerRegistry>(name: Name): ManagerRegistry[Name] {
    // Fails with the name asked for, instead of handing out undefined that would break somewhere
    // further on.
    if (!registry) throw new Error(`The ${name} is asked for before the start`)
    // With the set from createManagers, this read is what builds the manager the first time.
    return registry[name]
  },
}
