/*
 * Shows one entry as a modal page: a header, a scrolling body with the picks and, for the player's
 * own win, confetti. useEntryModal supplies the entry and the loading state. EntryModal chooses
 * the header by the type of the entry and hands entry and view to Body, which chooses the list of
 * picks. The body waits until there is an entry and loading is over, and the spinner takes its
 * place meanwhile.
 */
import {LeaderboardStandings} from '@dfs/components/LeaderboardStandings/LeaderboardStandings'
import {LoadingSpinner} from '@dfs/components/LoadingSpinner/LoadingSpinner'
import {ModalHeader} from '@dfs/components/ModalHeader/ModalHeader'
import {SquadProgressBar} from '@dfs/components/SquadProgressBar/SquadProgressBar'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {
  EntryIndicator,
  EntryStatus,
  EntryTypes,
  EntryViewTypes,
} from '@dfs/enums/entries'
import type {FantasyEntry} from '@dfs/store/records'
import {COLORS} from '@dfs/styles/colors'
import {useIsAdmin} from '@dfs/useCases/account/roles'
import {useI18nService} from '@dfs/useCases/useService'
import {RefreshControl} from '@platform/list/RefreshControl'
import type {ScreenProps} from '@platform/navigation'
import {ScrollView, Text} from '@platform/primitives'
import {useMemo} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {EntryWinConfetti} from '../confetti/EntryWinConfetti'
import {themedStyles} from '../entryStyles'
import {EntryModalSelection} from '../rows/EntryModalSelection'
import {GameScoreEntrySelections} from '../rows/GameScoreEntrySelections'
import {MultiSportSelections} from '../rows/MultiSportSelections'
import {EntryModalHeader} from './EntryModalHeader'
import {PickEmEntryModalHeader} from './PickEmEntryModalHeader'
import {SquadSummary} from './SquadSummary'
import {selectionList} from './selectionList'
import {type EntryModalProps, useEntryModal} from './useEntryModal'

/** Everything about one entry. */
export function EntryModal(props: ScreenProps & EntryModalProps) {
  // The default for view is repeated in useEntryModal, which gets the untouched props. Both must
  // agree, or the view that is logged differs from the one that is shown.
  const {componentId, view = EntryViewTypes.SELF, user} = props
  const {entry, isLoading, isRefreshing, refresh} = useEntryModal(props)
  const {bottom} = useSafeAreaInsets()
  // A final entry gets no pull to refresh, and its pick'em header stops saying that the score may
  // change.
  const isFinal =
    entry?.status === EntryStatus.closed ||
    entry?.status === EntryStatus.canceled
  // False as long as there is no entry, so EntryModalHeader stands in and renders nothing.
  const isPickEm = entry?.type === EntryTypes.pickEm
  const header = {entry, view, user}
  // The confetti is keyed by the entry's id: a refreshed copy of the same win keeps it mounted,
  // another entry starts it anew.
  return (
    <View style={themedStyles.modal}>
      <ModalHeader showLogo componentId={componentId} />
      {isPickEm ? (
        <PickEmEntryModalHeader {...header} isEntryFinal={isFinal} />
      ) : (
        <EntryModalHeader {...header} />
      )}
      {entry && <View style={themedStyles.divider} />}
      {entry && !isLoading && (
        <ScrollView
          style={themedStyles.body}
          contentContainerStyle={themedStyles.content}
          refreshControl={
            isFinal ? undefined : (
              <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />
            )
          }
        >
          <Body entry={entry} view={view} />
          <View style={{height: bottom}} />
        </ScrollView>
      )}
      {isLoading && (
        <View style={themedStyles.body}>
          <LoadingSpinner loading color={COLORS.SECONDARY_TEXT} />
        </View>
      )}
      {entry?.indicator === EntryIndicator.win &&
        view === EntryViewTypes.SELF && (
          <EntryWinConfetti key={entry._id} entryId={entry._id} />
        )}
    </View>
  )
}

function Body({entry, view}: {entry: FantasyEntry; view: EntryViewTypes}) {
  const i18nService = useI18nService()
  const isAdmin = useIsAdmin()
  // Must stay above the early return for pick'em entries, because hooks have to run in the same
  // order on each render. The list is rebuilt when the entry object is replaced.
  const selections = useMemo(() => selectionList(entry), [entry])
  const isSelf = view === EntryViewTypes.SELF
  const {type, contestRenderType, progressBar, summary} = entry

  // With a render type other than these two no picks are listed, and only the standings remain on
  // the player's own view.
  if (type === EntryTypes.pickEm) {
    return (
      <>
        {contestRenderType === ContestRenderTypes.gameScore && (
          <GameScoreEntrySelections
            selections={entry.gameScoreSelections}
            view={view}
          />
        )}
        {contestRenderType === ContestRenderTypes.multiSport && (
          <MultiSportSelections selections={entry.multiSportSelections} />
        )}
        {isSelf && (
          <View style={themedStyles.standings}>
            <LeaderboardStandings
              contestId={entry.contestId}
              entryPass={entry.pass}
            />
          </View>
        )}
      </>
    )
  }
  // Places that selectionList left empty still get a row: of three picks with an unknown second
  // one, the keys are 0, 1 and 2, and row 1 receives undefined. Spreading a missing summary gives
  // SquadSummary no props, and it then draws nothing. Admins see the creation time on the entries
  // of others too.
  return (
    <>
      {type === EntryTypes.squad && (
        <>
          <View style={themedStyles.squadBar}>
            <SquadProgressBar
              indicator={progressBar?.indicator}
              levels={progressBar?.levels}
              title={progressBar?.title}
              entryStatus={entry.status}
            />
          </View>
          <SquadSummary {...summary} />
        </>
      )}
      {selections.map((selection, index) => (
        <EntryModalSelection
          // biome-ignore lint/suspicious/noArrayIndexKey: a pick keeps its place
          key={index}
          selection={selection}
          entryType={type}
        />
      ))}
      {(isSelf || isAdmin) && (
        <Text style={themedStyles.footer}>
          {i18nService.t('entries.createdAt', {createdAt: entry.createdAt})}
        </Text>
      )}
    </>
  )
}

EntryModal.screenName = NAVIGATION_SCREENS.ENTRIES.MODAL
