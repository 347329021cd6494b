/*
 * Wires every manager of the app to its service, and each service to the platform or to other
 * managers. The result is an object of recipes: reading a property runs its recipe, and that
 * recipe may read further properties, so the order of building follows from who needs whom and not
 * from the order below. All requests share one small `api` object. The finished object is both put
 * into `managers` and returned to the caller.
 */
import {branch} from '@platform/branch'
import {device} from '@platform/device'
import {os} from '@platform/device/os'
import {createHttpClient} from '@platform/http/client'
import {getCurrentPosition} from '@platform/location'
import {madeWhenRead} from '@platform/onDemand/madeWhenRead'
import {permissions} from '@platform/permissions'
import {push} from '@platform/push'
import {readsClient} from '@platform/reads/client'
import {storage} from '@platform/storage'
import {texts} from '@platform/texts'
import {AnalyticsManager} from '@services/analytics/AnalyticsManager'
import {AnalyticsService} from '@services/analytics/AnalyticsService'
import {AuthenticationManager} from '@services/authentication/AuthenticationManager'
import {AuthenticationService} from '@services/authentication/AuthenticationService'
import {BranchManager} from '@services/branch/BranchManager'
import {BranchService} from '@services/branch/BranchService'
import {CacheManager} from '@services/cache/CacheManager'
import {QueryCacheService} from '@services/cache/QueryCacheService'
import {ChoiceManager} from '@services/choices/ChoiceManager'
import {ChoiceService} from '@services/choices/ChoiceService'
import {ConfigManager} from '@services/config/ConfigManager'
import {ConfigService} from '@services/config/ConfigService'
import {ContestManager} from '@services/contests/ContestManager'
import {ContestService} from '@services/contests/ContestService'
import {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import {DeviceInfoService} from '@services/device/DeviceInfoService'
import {FirebasePushService} from '@services/device/FirebasePushService'
import {LocationManager} from '@services/device/LocationManager'
import {LocationService} from '@services/device/LocationService'
import {PermissionsManager} from '@services/device/PermissionsManager'
import {PermissionsService} from '@services/device/PermissionsService'
import {PushNotificationManager} from '@services/device/PushNotificationManager'
import {EntriesManager} from '@services/entries/EntriesManager'
import {EntriesService} from '@services/entries/EntriesService'
import {baseConfig, envConfigs} from '@services/environments'
import {GroupManager} from '@services/groups/GroupManager'
import {GroupService} from '@services/groups/GroupService'
import {I18nManager} from '@services/i18n/I18nManager'
import {I18nService} from '@services/i18n/I18nService'
import {LoggingManager} from '@services/logging/LoggingManager'
import {PeltoLoggingService} from '@services/logging/PeltoLoggingService'
import type {HttpSender} from '@services/networking/answers'
import {NetworkingManager} from '@services/networking/NetworkingManager'
import {NetworkingService} from '@services/networking/NetworkingService'
import {QuestionManager} from '@services/questions/QuestionManager'
import {QuestionService} from '@services/questions/QuestionService'
import {ProductIds, TenantIds} from '@services/shared/enums'
import {SponsorsManager} from '@services/sponsors/SponsorsManager'
import {SponsorsService} from '@services/sponsors/SponsorsService'
import {SportsDataManager} from '@services/sportsData/SportsDataManager'
import {SportsDataService} from '@services/sportsData/SportsDataService'
import {contestSubscriptionManager, sseManager} from '@services/sse/streams'
import {AsyncStorageService} from '@services/storage/AsyncStorageService'
import {StorageManager} from '@services/storage/StorageManager'
import {PeltoTokenService} from '@services/tokens/PeltoTokenService'
import {TokenManager} from '@services/tokens/TokenManager'
import {UserManager} from '@services/users/UserManager'
import {UserService} from '@services/users/UserService'
import {WagerManager} from '@services/wagers/WagerManager'
import {WagerService} from '@services/wagers/WagerService'
import {type ManagerRegistry, managers} from './managers'

/**
 * Puts the managers where `managers` finds them. Each is built once,
 * when it is first asked for, and never torn down.
 */
export function createManagers() {
  // Set at once and not within the recipe for pushNotificationManager, so it holds even if nobody
  // reads that manager. The handler returns the message as it came.
  push.setBackgroundMessageHandler(async message => message)

  // The client's code runs when the first request leaves, not at the start.
  const http = madeWhenRead({client: createHttpClient})
  // Both functions read `http.client` only when they are called. Passing `http.client.request`
  // itself would read the client here and build it during the start.
  const api = {
    request: (request => http.client.request(request)) as HttpSender['request'],
    get: (url: string) => http.client.get(url),
  }

  // The recipes use `made` before this line has finished, which works because they run later, on a
  // read. Reading `made` while this object is still being put together would throw. Two managers
  // whose constructors read each other could not be built either, since neither could be finished
  // first.
  const made: ManagerRegistry = madeWhenRead<ManagerRegistry>({
    loggingManager: () =>
      new LoggingManager({loggingService: new PeltoLoggingService()}),
    storageManager: () =>
      new StorageManager({
        storageService: new AsyncStorageService({storageEngine: storage}),
      }),
    cacheManager: () =>
      new CacheManager({
        cacheService: new QueryCacheService({queryClient: readsClient}),
      }),
    deviceInfoManager: () =>
      new DeviceInfoManager({
        deviceInfoService: new DeviceInfoService({
          deviceInfoEngine: device,
          platformEngine: {os},
        }),
      }),
    locationManager: () =>
      new LocationManager({
        locationService: new LocationService({
          locationEngine: {getCurrentPosition},
        }),
      }),
    permissionsManager: () =>
      new PermissionsManager({
        permissionsService: new PermissionsService({
          requestPermission: permissions.request,
        }),
      }),
    pushNotificationManager: () =>
      new PushNotificationManager({
        pushService: new FirebasePushService({messagingEngine: push}),
      }),
    // This one and the next come ready-made from their module, so a second call of createManagers
    // would share them, while the managers constructed here would be new.
    sseManager: () => sseManager,
    contestSubscriptionManager: () => contestSubscriptionManager,

    tokenManager: () =>
      new TokenManager({tokenService: new PeltoTokenService()}),
    // The service gets the whole of `made` and takes what it needs. What it reads in its
    // constructor is built at that moment; what it reads later is built later.
    analyticsManager: () =>
      new AnalyticsManager({analyticsService: new AnalyticsService(made)}),
    // Naming `made.deviceInfoManager` and `made.tokenManager` here builds both before the
    // networking service. The services that send requests through this manager therefore need no
    // wiring of their own for tokens or device details.
    networkingManager: () =>
      new NetworkingManager({
        networkingService: new NetworkingService({
          api,
          appName: device.appName,
          deviceInfoManager: made.deviceInfoManager,
          tokenManager: made.tokenManager,
        }),
      }),

    authenticationManager: () =>
      new AuthenticationManager({
        authenticationService: new AuthenticationService(made),
      }),
    contestManager: () =>
      new ContestManager({contestService: new ContestService(made)}),
    entriesManager: () =>
      new EntriesManager({entriesService: new EntriesService(made)}),
    groupManager: () =>
      new GroupManager({groupService: new GroupService(made)}),
    sponsorsManager: () =>
      new SponsorsManager({sponsorsService: new SponsorsService(made)}),
    sportsDataManager: () =>
      new SportsDataManager({sportsDataService: new SportsDataService(made)}),
    choiceManager: () =>
      new ChoiceManager({choiceService: new ChoiceService(made)}),
    // An example of the chain: reading questionManager runs the constructor of QuestionService,
    // which takes contestManager out of `made`, and so the contest manager is built first if
    // nobody has asked for it yet.
    questionManager: () =>
      new QuestionManager({questionService: new QuestionService(made)}),
    wagerManager: () =>
      new WagerManager({wagerService: new WagerService(made)}),

    // The local configuration is loaded before the manager is handed out, so even the first
    // reader, i18nManager for instance, gets a manager whose service has been through
    // initLocalConfig.
    configManager() {
      const configService = new ConfigService(made)
      configService.initLocalConfig({
        baseConfig: baseConfig(),
        envConfigs,
        tenantId: TenantIds.QUORIN,
        productId: ProductIds.PELTO,
      })
      return new ConfigManager({configService})
    },
    // Uses `api` directly instead of networkingManager, so building the texts doesn't build the
    // networking or token managers by way of this recipe. The three managers named here are built
    // together with it.
    i18nManager: () =>
      new I18nManager({
        i18nService: new I18nService({
          api,
          configManager: made.configManager,
          storageManager: made.storageManager,
          loggingManager: made.loggingManager,
          i18nEngine: texts,
        }),
      }),
    userManager: () =>
      new UserManager({
        userService: new UserService(made),
      }),
    branchManager: () =>
      new BranchManager({
        branchService: new BranchService({
          analyticsManager: made.analyticsManager,
          loggingManager: made.loggingManager,
          branchEngine: branch,
        }),
      }),
  })
  // From here on `managers.get` works. It stores the same object that is returned, so a manager
  // read through either one is the same instance.
  managers.fill(made)
  return made
}
