/*
 * Hands services from the React context to the screens, one small hook for each service over a
 * shared lookup by name. A name that the context has nothing for throws while rendering, so
 * callers never have to check for undefined.
 */
import {
  type ServiceRecord,
  ServicesContext,
} from '@dfs/services/ServicesContext'
import {useTextChanges} from '@platform/texts/useTextChanges'
import {useProvided} from '@platform/values/useProvided'

/** The library's one instance of a service, by its name. */
export function useService<Name extends keyof ServiceRecord>({
  service,
}: {
  service: Name
}): ServiceRecord[Name] {
  const services = useProvided(
    ServicesContext,
    'Context is missing, are you using ServicesProvider in your app?',
  )
  const found = services[service]
  // Without a provider it is this check that throws, not the one above: the test beside it expects
  // this message.
  if (!found) {
    throw new Error(
      `Cannot find an instance of ${service}, did you provide one to ServicesContext?`,
    )
  }
  return found
}

/**
 * Each hook names its service as a literal, so that Name narrows to it and the caller gets the
 * type of that one service.
 */
export const useFirebaseService = () => useService({service: 'firebaseService'})
/**
 * The instance stays the same when its texts change, which alone gives React no reason to render
 * again; hence the second hook.
 */
export const useI18nService = () => {
  useTextChanges()
  return useService({service: 'i18nService'})
}
export const useLaunchService = () => useService({service: 'launchService'})
export const useClientBackendService = () =>
  useService({service: 'clientBackendService'})
export const useConfigService = () => useService({service: 'configService'})
export const useNetworkingService = () =>
  useService({service: 'networkingService'})
export const usePaymentService = () => useService({service: 'paymentService'})
export const useSportsbookService = () =>
  useService({service: 'sportsbookService'})
export const useWalletService = () => useService({service: 'walletService'})
export const useAuthenticationService = () =>
  useService({service: 'authenticationService'})
export const useGoogleAnalyticsService = () =>
  useService({service: 'googleAnalyticsService'})
export const useUserService = () => useService({service: 'userService'})
export const useContestService = () => useService({service: 'contestService'})
export const useBranchService = () => useService({service: 'branchService'})
export const useAppsflyerService = () =>
  useService({service: 'appsflyerService'})
