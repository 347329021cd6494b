/*
 * Gathers the library's services in one record of factories and offers the React provider that
 * hands such a record to components. Importing this module constructs none of the classes listed;
 * reading a key of `services` runs its factory.
 */
import {I18nService} from '@dfs/i18n/I18nService'
import {networkingService} from '@dfs/networking'
import {madeWhenRead} from '@platform/onDemand/madeWhenRead'
import {AppsflyerService} from './AppsflyerService'
import {AuthenticationService} from './AuthenticationService'
import {BranchService} from './BranchService'
import {ConfigService} from './ConfigService'
import {ContestService} from './ContestService'
import {ClientBackendService} from './clientBackend/ClientBackendService'
import {FirebaseService} from './FirebaseService'
import {GoogleAnalyticsService} from './GoogleAnalyticsService'
import {LaunchService} from './LaunchService'
import {PaymentService} from './PaymentService'
import {type ServiceRecord, ServicesContext} from './ServicesContext'
import {SportsbookService} from './SportsbookService'
import {UserService} from './UserService'
import {WalletService} from './WalletService'

/**
 * The fantasy library's services, each made once, when it is first used: the library is
 * there from the start, long before anybody opens it. Nothing that the services stand on
 * may import this module.
 */
export const services = madeWhenRead<ServiceRecord>({
  // The order of the entries carries no meaning, since each is made on its own first read.
  // `ServiceRecord` fixes the names.
  configService: () => new ConfigService(),
  // Hands out the instance that its own module exports instead of making one, so a base URL set
  // through either import holds for both.
  networkingService: () => networkingService,
  launchService: () => new LaunchService(),
  i18nService: () => new I18nService(),
  authenticationService: () => new AuthenticationService(),
  branchService: () => new BranchService(),
  userService: () => new UserService(),
  walletService: () => new WalletService(),
  paymentService: () => new PaymentService(),
  contestService: () => new ContestService(),
  sportsbookService: () => new SportsbookService(),
  clientBackendService: () => new ClientBackendService(),
  appsflyerService: () => new AppsflyerService(),
  firebaseService: () => new FirebaseService(),
  googleAnalyticsService: () => new GoogleAnalyticsService(),
})

/**
 * The bare provider, with no value filled in: whoever renders it must pass the record as `value`,
 * which lets a test pass its own.
 */
export const ServicesProvider = ServicesContext.Provider
