/*
 * Shows the player's own contests in two tabs, open ones and history, under the navigation header.
 * The open tab reads by live statuses, while the history goes without a userId and so means the
 * player's own.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {liveEntryStatuses} from '@dfs/entries/entryLists'
import {NavigationHeader} from '@dfs/lobby/header/NavigationHeader'
import {useRealtimeEntries} from '@dfs/useCases/entries/useRealtimeEntries'
import {useFreshBalance} from '@dfs/wallet/useFreshBalance'
import type {Options, ScreenProps} from '@platform/navigation'
import {EntryPages} from '../EntryPages'
import {HistoryPage} from '../history/HistoryPage'
import {EntriesList} from './EntriesList'

/** What the player has entered. */
export function MyContests({componentId}: ScreenProps) {
  return (
    <NavigationHeader componentId={componentId}>
      <ContestsInner componentId={componentId} />
    </NavigationHeader>
  )
}

/**
 * The same content without the header. The realtime updates and the balance are hooked in here,
 * above both tabs, so they run once for the page and not once for each list.
 */
export function ContestsInner({componentId}: ScreenProps) {
  useRealtimeEntries()
  useFreshBalance()
  return (
    <EntryPages
      open={
        <EntriesList
          componentId={componentId}
          statuses={liveEntryStatuses}
          noAuthi18nKey="entries.unAuthenticated.open"
        />
      }
      history={<HistoryPage componentId={componentId} />}
    />
  )
}

MyContests.screenName = NAVIGATION_SCREENS.MY_CONTESTS.HOME
// The tab's badge changes while other tabs are shown.
MyContests.options = {restsWhenHidden: false} satisfies Options
