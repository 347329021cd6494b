/** The one door to the library's use cases; each one joins it when it is built. */
export {useAppDispatch, useStoreSelector} from '@dfs/store'
export {useIsAdmin, useIsInternalTester} from './account/roles'
export {useFetchUser} from './account/useFetchUser'
export {
  useExecuteIfAuthedElseFallback,
  useIsSignedIn,
} from './account/useIsSignedIn'
export {useLogIn} from './account/useLogIn'
export {
  autoConsentToPushNotifications,
  getAppTrackingStatus,
  locationPermission,
} from './device/permissions'
export {useEntries, useEntry} from './entries/useEntries'
export {useFetchEntries} from './entries/useFetchEntries'
export {
  useBranchSubscription,
  useHandleBranchLinkOnColdStart,
} from './links/useBranchSubscription'
export {useFetchLobbyData} from './lobby/useFetchLobbyData'
export {useFCMService} from './push/useFCMService'
export {useShareFriendReferral} from './referral/useShareFriendReferral'
export {useBootstrap} from './startUp/useBootstrap'
export {useCheckAppVersion} from './startUp/useCheckAppVersion'
export {useFetchRemoteConfig} from './startUp/useFetchRemoteConfig'
export {useInitiateI18n} from './startUp/useInitiateI18n'
export {useLoadAppData} from './startUp/useLoadAppData'
export * from './useService'
export {useFetchWalletBalance} from './wallet/useFetchWalletBalance'
