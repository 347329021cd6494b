import {EntryTile} from '@dfs/components/EntryTile/EntryTile'
import {ListFailure} from '@dfs/components/ListFailure/ListFailure'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {NoEntries} from '@dfs/components/NoEntries/NoEntries'
import {liveEntryStatuses} from '@dfs/entries/entryLists'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {showNagAlert} from '@dfs/navigation/messages'
import type {FantasyEntry} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {useFetchEntries} from '@dfs/useCases/entries/useFetchEntries'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {List} from '@platform/list'
import {useEffect, useEffectEvent, useState} from 'react'
import {View} from 'react-native'
import {entryRows} from '../entryRows'
import {styles} from '../styles'

/** The open entries of another player. They never enter the store. */
export function OtherUserEntries({userId}: {userId: string}) {
  const {fetchEntries} = useFetchEntries()
  const latest = useLatest()
  const [entries, setEntries] = useState<readonly FantasyEntry[]>([])
  const [state, setState] = useState<'loading' | 'failed' | 'read'>('loading')

  const load = async () => {
    setState('loading')
    const answer = await latest(() =>
      fetchEntries({userId, statuses: liveEntryStatuses, returnEntries: true}),
    )
    if (!answer) return
    if ('entries' in answer && answer.entries) {
      setEntries(answer.entries)
      setState('read')
    } else {
      setState('failed')
      showNagAlert(getNagAlertMessage({error: answer.error}))
    }
  }
  const loadAtFirst = useEffectEvent(load)
  useEffect(() => start(loadAtFirst()), [])

  if (state === 'loading' && entries.length === 0) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner loading color={COLORS.PRIMARY_TEXT} />
      </View>
    )
  }
  return (
    <List
      {...entryRows}
      rows={entries}
      renderRow={renderRow}
      isRefreshing={state === 'loading'}
      onRefresh={() => start(load())}
      empty={
        state === 'failed' ? (
          <ListFailure onRetry={() => start(load())} />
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

const renderRow = (entry: FantasyEntry) => (
  <EntryTile entryId={entry._id} overrideEntry={entry} />
)
