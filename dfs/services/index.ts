/**
 * Makes each service of the fantasy library once. Nothing that the services
 * stand on may import this module.
 */
import {I18nService} from '@dfs/i18n/I18nService'
import {networkingService} from '@dfs/networking'
import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'
import timezone from 'dayjs/plugin/timezone'
import utc from 'dayjs/plugin/utc'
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

export {LOGIN_TYPES} from './AuthenticationService'
export {storageService} from './storageService'
export {networkingService, ServicesContext}

export const authenticationService = new AuthenticationService()
export const userService = new UserService()
export const appsflyerService = new AppsflyerService()
export const branchService = new BranchService()
export const clientBackendService = new ClientBackendService()
export const configService = new ConfigService()
export const contestService = new ContestService()
export const firebaseService = new FirebaseService()
export const googleAnalyticsService = new GoogleAnalyticsService()

// The translations' dates use ordinal days and the player's time zone.
dayjs.extend(advancedFormat)
dayjs.extend(utc)
dayjs.extend(timezone)
export const i18nService = new I18nService()

export const launchService = new LaunchService()
export const paymentService = new PaymentService()
export const sportsbookService = new SportsbookService()
export const walletService = new WalletService()

/** What every screen is given. */
export const services: ServiceRecord = {
  configService,
  networkingService,
  launchService,
  i18nService,
  authenticationService,
  branchService,
  userService,
  walletService,
  paymentService,
  contestService,
  sportsbookService,
  clientBackendService,
  appsflyerService,
  firebaseService,
  googleAnalyticsService,
}

export const ServicesProvider = ServicesContext.Provider
