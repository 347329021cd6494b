import {userRead} from '@dfs/account/userRead'
import {availableEntryStatuses} from '@dfs/entries/entryLists'
import {answered} from '@dfs/errors/answered'
import {lobbyRead} from '@dfs/lobby/lobbyRead'
import {useAppDispatch} from '@dfs/store'
import {setIsLoadingGlobal} from '@dfs/store/slices/ui'
import {balanceRead} from '@dfs/wallet/readBalance'
import type {Subject} from '@platform/reads/asking'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useFetchEntries} from '../entries/useFetchEntries'
import {useCheckAppVersion} from './useCheckAppVersion'
import {useFetchRemoteConfig} from './useFetchRemoteConfig'
import {useInitiateI18n} from './useInitiateI18n'

/** What the library shows first: loaded by itself, then again whenever asked. */
export function useLoadAppData() {
  const dispatch = useAppDispatch()
  const isSignedIn = useIsSignedIn()
  const {fetchRemoteConfig} = useFetchRemoteConfig()
  const {initiateI18n} = useInitiateI18n()
  const {checkAppVersion} = useCheckAppVersion()
  const {fetchEntries} = useFetchEntries()

  const ofPlayer = <Answer>(subject: Subject<Answer>) =>
    isSignedIn ? subject : {...subject, key: undefined}
  // One that hangs holds back none of the others.
  const parts = [
    useRead(lobbyRead()),
    useRead(ofPlayer(userRead())),
    useRead(ofPlayer(balanceRead())),
    useRead(
      ofPlayer({
        key: ['entries'],
        ask: async () =>
          answered(await fetchEntries({statuses: availableEntryStatuses})),
      }),
    ),
  ]
  const isLoading = parts.some(part => part.isLoading)
  useEffect(() => {
    dispatch(setIsLoadingGlobal({isLoading}))
  }, [dispatch, isLoading])

  const updateConfigAndI18n = () =>
    fetchRemoteConfig({
      onSuccess: async applied => {
        await initiateI18n(applied)
        await checkAppVersion({config: applied.config})
      },
    })
  return {
    async loadAppData(): Promise<void> {
      const again = parts.map(part => part.again())
      await Promise.allSettled([updateConfigAndI18n(), ...again])
    },
  }
}
