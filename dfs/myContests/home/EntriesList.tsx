/*
 * Lists the player's entries of the given statuses. useOpenEntries supplies the rows and flags,
 * and this component chooses what stands in their place: the sign-in prompt, a full-page spinner
 * or, inside the list, a failure or an empty note.
 */
import {EntryTile} from '@dfs/components/EntryTile/EntryTile'
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NoEntries} from '@dfs/components/NoEntries/NoEntries'
import type {EntryStatus} from '@dfs/enums/entries'
import type {FantasyEntry} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {List} from '@platform/list'
import {useCallback} from 'react'
import {View} from 'react-native'
import {entryRows} from '../entryRows'
import {NoAuth} from '../NoAuth'
import {styles} from '../styles'
import {useOpenEntries} from './useOpenEntries'

/** The player's entries of some statuses, as the store has them. */
export function EntriesList({
  statuses,
  noAuthi18nKey = '',
  componentId,
}: {
  statuses: readonly EntryStatus[]
  noAuthi18nKey?: string
  componentId: string
}) {
  const {entries, isSignedIn, isRefreshing, isWaiting, hasFailed, refresh} =
    useOpenEntries(statuses)
  // Passes just the id, unlike EntryHistory, which hands its tile the whole entry.
  const renderRow = useCallback(
    ({_id}: FantasyEntry) => (
      <EntryTile entryId={_id} componentId={componentId} />
    ),
    [componentId],
  )

  // Comes before the waiting check, so a signed-out player sees the prompt and no spinner, even
  // while the app is starting.
  if (!isSignedIn) return <NoAuth i18nKey={noAuthi18nKey} />
  // True only while there are no entries. A refresh over existing rows keeps them in view and
  // shows in the list instead.
  if (isWaiting) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner loading />
      </View>
    )
  }
  // The failure is handed over as the content for an empty list: when a read fails but the store
  // still has entries, they stay and no failure is told.
  return (
    <List
      {...entryRows}
      rows={entries}
      renderRow={renderRow}
      isRefreshing={isRefreshing}
      refreshColor={COLORS.BRAND_PRIMARY}
      onRefresh={refresh}
      empty={
        hasFailed ? (
          <ListFailure onRetry={refresh} />
        ) : (
          <NoEntries
            titleKey="entries.empty.open"
            subTitleKey="entries.empty.subTitle"
          />
        )
      }
    />
  )
}
