import {userRead} from '@dfs/account/userRead'
import {availableEntryStatuses} from '@dfs/entries/entryLists'
import {answered} from '@dfs/errors/answered'
import {lobbyRead} from '@dfs/lobby/lobbyRead'
import {useAppDispatch} from '@dfs/store'
import {setIsLoadingGlobal} from '@dfs/store/slices/ui'
import {balanceRead} from '@dfs/wallet/readBalance'
import {readSoon} from '@platform/reads'
import type {Subject} from '@platform/reads/subject'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {useIsSignedIn} from '../account/useIsSignedIn'
import {useFetchEntries} from '../entries/useFetchEntries'
import {useSSEListener} from '../signals/useSSEListener'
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
  const lobby = useRead(lobbyRead())
  const user = useRead(ofPlayer(userRead()))
  const balance = useRead(ofPlayer(balanceRead()))
  const parts = [
    lobby,
    user,
    balance,
    useRead(
      ofPlayer({
        key: ['fantasy', 'entries'],
        ask: async () =>
          answered(await fetchEntries({statuses: availableEntryStatuses})),
      }),
    ),
  ]
  const isLoading = parts.some(part => part.isLoading)
  useEffect(() => {
    dispatch(setIsLoadingGlobal({isLoading}))
  }, [dispatch, isLoading])

  // A contest that ends leaves the lobby, and its prize may be the player's.
  useSSEListener('contestStatusUpdated', () =>
    Promise.all([lobby.readSoon(), balance.readSoon()]),
  )
  // The live game pays before it closes.
  useSSEListener('contestUpdated', balance.readSoon)

  const updateConfigAndI18n = () =>
    fetchRemoteConfig({
      onSuccess: async applied => {
        await initiateI18n(applied)
        await checkAppVersion({config: applied.config})
      },
    })
  return {
    /** For when it may have changed unheard; the rest is then read again by itself. */
    updateConfiguration: () =>
      readSoon({key: ['fantasy', 'configuration'], ask: updateConfigAndI18n}),
    async loadAppData(): Promise<void> {
      const reads = parts.map(part => part.readNow())
      await Promise.allSettled([updateConfigAndI18n(), ...reads])
    },
  }
}
