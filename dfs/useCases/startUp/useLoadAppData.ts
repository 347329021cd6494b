import {availableEntryStatuses} from '@dfs/entries/entryLists'
import {useAppDispatch} from '@dfs/store'
import {setIsLoadingGlobal} from '@dfs/store/slices/ui'
import {start} from '@platform/async/start'
import {useCallback, useEffect, useRef} from 'react'
import {useFetchUser} from '../account/useFetchUser'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useFetchEntries} from '../entries/useFetchEntries'
import {useFetchLobbyData} from '../lobby/useFetchLobbyData'
import {useFetchWalletBalance} from '../wallet/useFetchWalletBalance'
import {useCheckAppVersion} from './useCheckAppVersion'
import {useFetchRemoteConfig} from './useFetchRemoteConfig'
import {useInitiateI18n} from './useInitiateI18n'

/** Loads what the library shows first: once by itself, then whenever asked. */
export function useLoadAppData() {
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const {fetchRemoteConfig} = useFetchRemoteConfig()
  const {initiateI18n} = useInitiateI18n()
  const {checkAppVersion} = useCheckAppVersion()
  const {fetchLobby} = useFetchLobbyData()
  const {fetchUser} = useFetchUser()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {fetchEntries} = useFetchEntries()

  const loadAppData = useCallback(
    async ({isInitialLoad = false}: {isInitialLoad?: boolean} = {}) => {
      const updateConfigAndI18n = () =>
        fetchRemoteConfig({
          onSuccess: async applied => {
            await initiateI18n(applied)
            await checkAppVersion({config: applied.config})
          },
        })
      const steps: (() => Promise<unknown>)[] = [
        ...(isInitialLoad ? [] : [updateConfigAndI18n]),
        fetchLobby,
        ...(isSignedIn
          ? [
              fetchUser,
              fetchWalletBalance,
              () => fetchEntries({statuses: availableEntryStatuses}),
            ]
          : []),
      ]
      // One that fails leaves its part as it was; the next ones still run.
      for (const step of steps) await step().catch(() => {})
      dispatch(setIsLoadingGlobal({isLoading: false}))
    },
    [
      dispatch,
      isSignedIn,
      fetchRemoteConfig,
      initiateI18n,
      checkAppVersion,
      fetchLobby,
      fetchUser,
      fetchWalletBalance,
      fetchEntries,
    ],
  )

  const initialLoad = useRef(loadAppData)
  useEffect(() => {
    dispatch(setIsLoadingGlobal({isLoading: true}))
    start(initialLoad.current({isInitialLoad: true}))
  }, [dispatch])

  return {loadAppData}
}
