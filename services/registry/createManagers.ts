import {branch} from '@platform/branch'
import {device} from '@platform/device'
import {os} from '@platform/device/os'
import {createHttpClient} from '@platform/http/client'
import {getCurrentPosition} from '@platform/location'
import {permissions} from '@platform/permissions'
import {push} from '@platform/push'
import {secureStore} from '@platform/secureStore'
import {texts} from '@platform/texts'
import {AnalyticsManager} from '@services/analytics/AnalyticsManager'
import {AnalyticsService} from '@services/analytics/AnalyticsService'
import {AuthenticationManager} from '@services/authentication/AuthenticationManager'
import {AuthenticationService} from '@services/authentication/AuthenticationService'
import {BranchManager} from '@services/branch/BranchManager'
import {BranchService} from '@services/branch/BranchService'
import {CacheManager} from '@services/cache/CacheManager'
import {QueryCacheService} from '@services/cache/QueryCacheService'
import {queryClient} from '@services/cache/queryClient'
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
import {LogOutManager} from '@services/logout/LogOutManager'
import {PeltoLogoutService} from '@services/logout/PeltoLogoutService'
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
import {golfStorage} from '@services/storage/golfStorage'
import {StorageManager} from '@services/storage/StorageManager'
import {
  PeltoTokenService,
  type TokenMirror,
} from '@services/tokens/PeltoTokenService'
import {TokenManager} from '@services/tokens/TokenManager'
import {UserManager} from '@services/users/UserManager'
import {UserService} from '@services/users/UserService'
import {WagerManager} from '@services/wagers/WagerManager'
import {WagerService} from '@services/wagers/WagerService'
import {managers} from './managers'

/**
 * Builds each manager once, at the start of the app, and puts them all where
 * `managers` and `useManager` find them. None is ever torn down.
 */
export function createManagers({tokenMirror}: {tokenMirror: TokenMirror}) {
  const loggingManager = new LoggingManager({
    loggingService: new PeltoLoggingService(),
  })
  const storageManager = new StorageManager({
    storageService: new AsyncStorageService({storageEngine: golfStorage}),
  })
  const cacheManager = new CacheManager({
    cacheService: new QueryCacheService({queryClient}),
  })
  const deviceInfoManager = new DeviceInfoManager({
    deviceInfoService: new DeviceInfoService({
      deviceInfoEngine: device,
      platformEngine: {os},
    }),
  })
  const locationManager = new LocationManager({
    locationService: new LocationService({
      locationEngine: {getCurrentPosition},
    }),
  })
  const logOutManager = new LogOutManager({
    logOutService: new PeltoLogoutService(),
  })
  const permissionsManager = new PermissionsManager({
    permissionsService: new PermissionsService({
      requestPermission: permissions.request,
    }),
  })
  push.setBackgroundMessageHandler(async message => message)
  const pushNotificationManager = new PushNotificationManager({
    pushService: new FirebasePushService({messagingEngine: push}),
  })

  const tokenManager = new TokenManager({
    tokenService: new PeltoTokenService({
      loggingManager,
      storageManager,
      credentialStore: secureStore,
      mirror: tokenMirror,
    }),
  })
  const analyticsManager = new AnalyticsManager({
    analyticsService: new AnalyticsService({tokenManager, deviceInfoManager}),
  })
  const networkingManager = new NetworkingManager({
    networkingService: new NetworkingService({
      api: createHttpClient(),
      appName: device.appName,
      deviceInfoManager,
      tokenManager,
    }),
  })

  const authenticationManager = new AuthenticationManager({
    authenticationService: new AuthenticationService({networkingManager}),
  })
  const contestManager = new ContestManager({
    contestService: new ContestService({networkingManager}),
  })
  const entriesManager = new EntriesManager({
    entriesService: new EntriesService({networkingManager}),
  })
  const groupManager = new GroupManager({
    groupService: new GroupService({networkingManager}),
  })
  const sponsorsManager = new SponsorsManager({
    sponsorsService: new SponsorsService({networkingManager}),
  })
  const sportsDataManager = new SportsDataManager({
    sportsDataService: new SportsDataService({networkingManager}),
  })
  const choiceManager = new ChoiceManager({
    choiceService: new ChoiceService({contestManager}),
  })
  const questionManager = new QuestionManager({
    questionService: new QuestionService({contestManager}),
  })
  const wagerManager = new WagerManager({
    wagerService: new WagerService({networkingManager}),
  })

  const configService = new ConfigService({
    cacheManager,
    loggingManager,
    networkingManager,
    tokenManager,
  })
  configService.initLocalConfig({
    baseConfig: baseConfig(),
    envConfigs,
    tenantId: TenantIds.QUORIN,
    productId: ProductIds.PELTO,
  })
  const configManager = new ConfigManager({configService})
  const i18nManager = new I18nManager({
    i18nService: new I18nService({
      api: createHttpClient(),
      configManager,
      storageManager,
      loggingManager,
      i18nEngine: texts,
    }),
  })
  const userManager = new UserManager({
    userService: new UserService({
      networkingManager,
      storageManager,
      credentialStore: secureStore,
    }),
  })
  const branchManager = new BranchManager({
    branchService: new BranchService({
      analyticsManager,
      loggingManager,
      branchEngine: branch,
    }),
  })

  const made = {
    analyticsManager,
    authenticationManager,
    branchManager,
    cacheManager,
    choiceManager,
    configManager,
    contestManager,
    contestSubscriptionManager,
    deviceInfoManager,
    entriesManager,
    groupManager,
    i18nManager,
    locationManager,
    logOutManager,
    loggingManager,
    networkingManager,
    permissionsManager,
    pushNotificationManager,
    questionManager,
    sponsorsManager,
    sportsDataManager,
    sseManager,
    storageManager,
    tokenManager,
    userManager,
    wagerManager,
  }
  managers.fill(made)
  return made
}
