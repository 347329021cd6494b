/*
 * Joins a selector to a pager with two histories, evergreen and pick'em. The selector reports an
 * index, the page state takes it, and the pager shows the history at that place. Both histories
 * get the same componentId and userId.
 */
import {Pager} from '@dfs/components/Pager/Pager'
import {TabBarBorder} from '@dfs/components/TabBars/TabBarBorder'
import {EntryTypes, TrackingTabEnum} from '@dfs/enums/entries'
import {useState} from 'react'
import {EntryHistory} from './EntryHistory'
import {HistoryTypeSelector} from './HistoryTypeSelector'

/**
 * Must keep the order of the entry types mapped below: index 0 is evergreen in both, index 1
 * pick'em.
 */
const TABS = [
  TrackingTabEnum.EVERGREEN_CONTEST_HISTORY,
  TrackingTabEnum.PICKEM_CONTEST_HISTORY,
]

/** The paid and the free entries that are over, one kind at a time. */
export function UserEntryHistoryWithFTP(props: {
  componentId: string
  userId?: string
}) {
  const [page, setPage] = useState(0)
  return (
    <>
      <HistoryTypeSelector tabBarTabs={TABS} goToPage={setPage} />
      <Pager buildsAll page={page}>
        {[EntryTypes.evergreen, EntryTypes.pickEm].map(type => (
          <EntryHistory
            key={type}
            {...props}
            type={type}
            noAuthi18nKey="entries.unAuthenticated.history"
          />
        ))}
      </Pager>
      <TabBarBorder />
    </>
  )
}
