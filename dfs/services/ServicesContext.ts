/*
 * Gives React components one shared context through which to look up the app's services by name.
 * The imports of service classes are types only, so they vanish at run time and loading this
 * module loads no service code. A provider supplies the instances, and a component reads them with
 * useContext. Since the context holds a partial record, a consumer has to allow for a missing
 * service before calling it.
 */
import type {I18nService} from '@dfs/i18n/I18nService'
import type {NetworkingService} from '@dfs/networking/NetworkingService'
import {createContext} from 'react'
import type {AppsflyerService} from './AppsflyerService'
import type {AuthenticationService} from './AuthenticationService'
import type {BranchService} from './BranchService'
import type {ConfigService} from './ConfigService'
import type {ContestService} from './ContestService'
import type {ClientBackendService} from './clientBackend/ClientBackendService'
import type {FirebaseService} from './FirebaseService'
import type {GoogleAnalyticsService} from './GoogleAnalyticsService'
import type {LaunchService} from './LaunchService'
import type {PaymentService} from './PaymentService'
import type {SportsbookService} from './SportsbookService'
import type {UserService} from './UserService'
import type {WalletService} from './WalletService'

/**
 * The full set of names, each required here; only the context loosens them. Rename a key together
 * with its providers and consumers.
 */
export type ServiceRecord = {
  configService: ConfigService
  networkingService: NetworkingService
  launchService: LaunchService
  i18nService: I18nService
  authenticationService: AuthenticationService
  branchService: BranchService
  userService: UserService
  walletService: WalletService
  paymentService: PaymentService
  contestService: ContestService
  sportsbookService: SportsbookService
  clientBackendService: ClientBackendService
  appsflyerService: AppsflyerService
  firebaseService: FirebaseService
  googleAnalyticsService: GoogleAnalyticsService
}

/** How screens and use cases reach the services; empty outside a provider. */
export const ServicesContext = createContext<Partial<ServiceRecord>>({})
