/*
 * Reads and lists the open entries of one other player. The rows come straight from the read's
 * answer, not from a store hook as in useOpenEntries, so they last no longer than the read keeps
 * them. Pulling down and the retry after a failure both run the same read again.
 */
import {EntryTile} from '@dfs/components/EntryTile/EntryTile'
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NoEntries} from '@dfs/components/NoEntries/NoEntries'
import {liveEntryStatuses} from '@dfs/entries/entryLists'
import {answered} from '@dfs/errors/answered'
import type {FantasyEntry} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {start} from '@platform/async/start'
import {List} from '@platform/list'
import {useRead} from '@platform/reads/useRead'
import {View} from 'react-native'
import {entryRows} from '../entryRows'
import {styles} from '../styles'

/** The open entries of another player. They never enter the store. */
export function OtherUserEntries({userId}: {userId: string}) {
  const {fetchEntries} = useFetchEntries()
  // The userId in the key keeps one player's entries from being shown for another.
  const {answer, isLoading, isReading, error, readNow} = useRead({
    key: ['fantasy', 'open entries', userId],
    ask: async () => {
      // The list below depends on returnEntries, since the entries are taken from the answer.
      const asked = {userId, statuses: liveEntryStatuses, returnEntries: true}
      return answered(await fetchEntries(asked)).entries
    },
  })
  const refresh = () => start(readNow())

  // Covers the loading state alone. A later refresh leaves the list in place and shows there.
  if (isLoading) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner loading color={COLORS.PRIMARY_TEXT} />
      </View>
    )
  }
  // Before an answer, or after a failure without one, the rows are an empty array and the error
  // decides which note appears.
  return (
    <List
      {...entryRows}
      rows={answer ?? []}
      renderRow={renderRow}
      isRefreshing={isReading}
      onRefresh={refresh}
      empty={
        error ? (
          <ListFailure onRetry={refresh} />
        ) : (
          <NoEntries
            hideButton
            titleKey="entries.empty.open"
            subTitleKey="entries.empty.subTitle"
          />
        )
      }
    />
  )
}

/**
 * Needs nothing from the component, so one function serves all renders. It is set by the time the
 * first render runs, though it stands below. The tile gets the whole entry, as the store has none
 * to find by its id.
 */
const renderRow = (entry: FantasyEntry) => (
  <EntryTile entryId={entry._id} overrideEntry={entry} />
)
