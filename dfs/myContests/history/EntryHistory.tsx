/*
 * Lists finished entries of one type, for the player or, with a userId, for someone else.
 * useHistoryPages reads them and supplies the flags; this component turns those into rows, a
 * spinner, a failure with a retry or a note that there is nothing. Pulling down reads anew, and
 * reaching the end asks for more.
 */
import {EntryTile} from '@dfs/components/EntryTile/EntryTile'
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NoEntries} from '@dfs/components/NoEntries/NoEntries'
import type {EntryTypes} from '@dfs/enums/entries'
import type {FantasyEntry} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {isAndroid} from '@platform/device/os'
import {List} from '@platform/list'
import {useCallback} from 'react'
import {View} from 'react-native'
import {entryRows} from '../entryRows'
import {NoAuth} from '../NoAuth'
import {styles} from '../styles'
import {useHistoryPages} from './useHistoryPages'

/** The entries that are over, the newest first. */
export function EntryHistory({
  type,
  userId,
  noAuthi18nKey,
  componentId,
}: {
  type: EntryTypes
  userId?: string
  noAuthi18nKey: string
  componentId: string
}) {
  const isSignedIn = useIsSignedIn()
  const history = useHistoryPages({type, userId})
  const {entries, isLoading, isReading, isPaging} = history
  // Stays the same function until componentId changes. The tile is handed the whole entry besides
  // its id.
  const renderRow = useCallback(
    (entry: FantasyEntry) => (
      <EntryTile
        forHistory
        entryId={entry._id}
        overrideEntry={entry}
        componentId={componentId}
      />
    ),
    [componentId],
  )

  // The order matters: while loading, and after a failure, there are no rows either, and "no
  // entries" would be untrue in both cases.
  const empty = () => {
    if (isLoading) {
      return (
        <View style={styles.emptyWaiting}>
          <LoadingSpinner loading />
        </View>
      )
    }
    if (history.hasFailed) return <ListFailure onRetry={history.refresh} />
    return (
      <NoEntries
        titleKey="entries.empty.history"
        subTitleKey="entries.empty.subTitle"
        hideButton={!!userId}
      />
    )
  }

  // Stands after the hooks, which must run in the same order on every render, signed in or not.
  if (!isSignedIn) return <NoAuth i18nKey={noAuthi18nKey} />
  // Reading a further page doesn't show as a refresh. It has a spinner of its own in the footer,
  // except on Android, where the footer stays empty.
  return (
    <List
      {...entryRows}
      rows={entries}
      renderRow={renderRow}
      isRefreshing={isReading && !isPaging}
      refreshColor={COLORS.BRAND_PRIMARY}
      onRefresh={history.refresh}
      onEndReached={history.readMore}
      empty={empty()}
      footer={
        isPaging && !isAndroid ? (
          <View style={styles.pageEnd}>
            <LoadingSpinner loading />
          </View>
        ) : null
      }
    />
  )
}
