/*
 * Works out whose entry a tile shows and what a press on it does. The comparison of user ids picks
 * the view for expanding the entry and is also returned to the caller. `open` then goes one of two
 * ways, to the contest or to the entry, and may log the press after either.
 */
import {GAEvents} from '@dfs/enums/analytics'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {EntryStatus, EntryTypes, EntryViewTypes} from '@dfs/enums/entries'
import {
  goToGameScoreContest,
  goToMultiSportContest,
} from '@dfs/navigation/openers'
import {useStoreSelector} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectUserId} from '@dfs/store/selectors'
import {useExpandEntry} from '@dfs/useCases/entries/useExpandEntry'
import {
  useGoogleAnalyticsService,
  useI18nService,
} from '@dfs/useCases/useService'
import {start} from '@platform/async/start'
import type {EntryTileProps} from './EntryTile'

/**
 * A render type that isn't listed gives undefined, and the optional call in `open` then goes
 * nowhere. A new kind of contest that such entries should open needs its line here.
 */
const CONTESTS: Record<string, typeof goToGameScoreContest | undefined> = {
  [ContestRenderTypes.gameScore]: goToGameScoreContest,
  [ContestRenderTypes.multiSport]: goToMultiSportContest,
}

/** An entry opens by itself; a free one that can still be changed opens its contest. */
export function useOpenEntry({
  entry,
  entryId,
  overrideEntry,
  forHistory,
  forRecentWins,
  componentId,
}: EntryTileProps & {entry: FantasyEntry}) {
  const {contestId, user, type, status, contestRenderType, header} = entry
  const i18nService = useI18nService()
  const analyticsService = useGoogleAnalyticsService()
  const isOwn = entry.userId === useStoreSelector(selectUserId)
  const expandEntry = useExpandEntry({
    contestId,
    overrideEntry,
    forHistory,
    view: isOwn ? EntryViewTypes.SELF : EntryViewTypes.OTHERS,
    componentId,
  })

  const open = () => {
    if (type === EntryTypes.pickEm && status === EntryStatus.upcoming) {
      const title = i18nService.tSSR(header?.title)
      CONTESTS[contestRenderType ?? '']?.({contestId, componentId, title})
    } else {
      expandEntry({entryId, user})
    }
    // Only other players' entries count here. `start` lets the logging run without `open` waiting
    // for it.
    if (forRecentWins && !isOwn) {
      start(
        analyticsService.logEvent(GAEvents.VIEW_RECENT_WINS_ENTRY, {entryId}),
      )
    }
  }

  return {isOwn, open}
}
